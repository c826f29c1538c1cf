import { QueryClientProvider } from '@tanstack/react-query'
import { StrictMode } from 'react'
import { Dimensions, View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { KeyboardProvider } from 'react-native-keyboard-controller'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { App } from './App'
import { client } from './core/queryClient'

const { width, height } = Dimensions.get('window')
/** A page has the whole window; without this, nothing would be drawn until it is measured. */
const browserMetrics = { frame: { x: 0, y: 0, width, height }, insets: { top: 0, right: 0, bottom: 0, left: 0 } }

/** All that screens take for granted. Until `App` begins to draw, the ground of the theme shows. */
export function AppProviders() {
  return (
    <StrictMode>
      <SafeAreaProvider initialMetrics={initialWindowMetrics ?? browserMetrics}>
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
