import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client'
import { StrictMode } from 'react'
import { View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { KeyboardProvider } from 'react-native-keyboard-controller'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { App } from './App'
import { client, persistOptions } from './core/queryClient'
import { FasttrackNotificationsProvider } from './features/notifications/fasttrack/FasttrackNotificationsProvider'

/** All that screens take for granted. Until `App` begins to draw, the ground of the theme shows. */
export function AppProviders() {
  return (
    <StrictMode>
      <SafeAreaProvider>
        <KeyboardProvider>
          <PersistQueryClientProvider client={client} persistOptions={persistOptions}>
            <FasttrackNotificationsProvider>
              <GestureHandlerRootView>
                <View style={styles.root}>
                  <App />
                </View>
              </GestureHandlerRootView>
            </FasttrackNotificationsProvider>
          </PersistQueryClientProvider>
        </KeyboardProvider>
      </SafeAreaProvider>
    </StrictMode>
  )
}

const styles = StyleSheet.create(({ color }) => ({
  // The closed menu beside the screen must neither widen the page nor be scrolled to.
  root: { flex: 1, backgroundColor: color.surface.root, _web: { overflow: 'clip' } },
}))
