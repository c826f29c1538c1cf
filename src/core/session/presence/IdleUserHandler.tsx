import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { AUTH_NAVIGATION_TIMEOUT } from '@/base/constants'
import { ELogoutMethod } from '@/base/enums'
import { wait } from '@/base/time/wait'
import { config } from '@/brands/config'
import { navigationRef } from '@/core/links/navigationRef'
import { askForTurn } from '@/core/prompts/usePrompt'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useAuthStore } from '@/login/useAuthStore'
import { onKey } from '@/platform/onKey'
import { useLogout } from '../useLogout'
import { getIdleTimeouts } from './getIdleTimeouts'
import { onActivity, reportActivity } from './playerActivity'
import { useAppState } from './useAppState'

/** Sees each touch on its way down and leaves it to the views below. */
function watchTouch() {
  reportActivity()
  return false
}

/** Screen readers, switches and keyboards press and type without a touch. The events are missing from React Native's types. */
const watchPresses = { onClickCapture: reportActivity, onChangeCapture: reportActivity }

const warn = () =>
  askForTurn('inactivity', () => navigationRef.navigate('InactivityFormSheet', { onResetTimer: reportActivity }))

/** Warns a player who does nothing, and logs out where the law wants it. Time outside the app does not count. */
export function IdleUserHandler({ children }: { children: ReactNode }) {
  const { fullLogout } = useLogout()
  const regulator = useConfigurationSettings()?.regulatorSettings?.regulator
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const isActive = useAppState() === 'active'

  const logOut = useEffectEvent(async () => {
    if (navigationRef.canGoBack()) navigationRef.goBack()
    await Promise.all([fullLogout(ELogoutMethod.Inactivity), wait(2 * AUTH_NAVIGATION_TIMEOUT)])
    // If somebody has logged in again meanwhile, the message about the logout would be wrong.
    if (useAuthStore.getState().auth.isLoggedIn) return
    askForTurn('autoLogout', () => navigationRef.navigate('AutoLogoutFormSheet', { onResetTimer: reportActivity }))
  })

  useEffect(() => {
    if (!isActive || !isLoggedIn) return
    const timeouts = getIdleTimeouts(regulator, config)
    const timers: ReturnType<typeof setTimeout>[] = []
    const stop = () => timers.splice(0).forEach(clearTimeout)

    function restart() {
      stop()
      if (timeouts.warning) timers.push(setTimeout(warn, timeouts.warning))
      if (timeouts.logout) timers.push(setTimeout(() => void logOut(), timeouts.logout))
    }
    restart()
    const stopWatching = onActivity(restart)
    return () => {
      stopWatching()
      stop()
    }
  }, [isActive, isLoggedIn, regulator])

  useEffect(() => onKey(reportActivity), [])

  return (
    <View
      style={styles.fill}
      onStartShouldSetResponderCapture={watchTouch}
      onMoveShouldSetResponderCapture={watchTouch}
      {...watchPresses}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
