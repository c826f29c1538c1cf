import { QueryClientProvider } from '@tanstack/react-query'
import { StrictMode } from 'react'
import { View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { KeyboardProvider } from 'react-native-keyboard-controller'
import { StyleSheet } from 'react-native-unistyles'
import { App } from './App'
import { client } from './core/queryClient'
import { SafeAreaProvider } from './platform/SafeAreaProvider'

/** All that screens take for granted. Until `App` begins to draw, the ground of the theme shows. */
export function AppProviders() {
  return (
    <StrictMode>
      <SafeAreaProvider>
        <KeyboardProvider>
          <QueryClientProvider client={client}>
            <GestureHandlerRootView>
              <View style={styles.root}>
                <App />
              </View>
            </GestureHandlerRootView>
          </QueryClientProvider>
        </KeyboardProvider>
      </SafeAreaProvider>
    </StrictMode>
  )
}

const styles = StyleSheet.create(({ color }) => ({
  // The closed menu beside the screen must neither widen the page nor be scrolled to.
  root: { flex: 1, backgroundColor: color.surface.root, _web: { overflow: 'clip' } },
}))
