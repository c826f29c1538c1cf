import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { AUTH_NAVIGATION_TIMEOUT } from '@/core/base/constants'
import { useConfigurationSettings } from '@/core/data/useConfigurationSettings'
import { navigationRef } from '@/core/links/navigationRef'
import { config } from '@/platform/config'
import { ELogoutMethod } from '@/store/enums'
import { getIdleTimeouts } from './getIdleTimeouts'
import { onActivity, reportActivity } from './playerActivity'
import { useAppState } from './useAppState'
import { useAuthStore } from './useAuthStore'
import { useLogout } from './useLogout'

/** Sees each touch on its way down and leaves it to the views below. */
function watchTouch() {
  reportActivity()
  return false
}

const isLoggedIn = () => useAuthStore.getState().auth.isLoggedIn
const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds))

/** Warns a player who does nothing, and logs out where the law wants it. Time outside the app does not count. */
export function IdleUserHandler({ children }: { children: ReactNode }) {
  const { fullLogout } = useLogout()
  const settings = useConfigurationSettings()
  const regulator = settings?.regulatorSettings?.regulator
  const isActive = useAppState() === 'active'
  const timers = useRef<ReturnType<typeof setTimeout>[]>([])

  const restart = useEffectEvent(() => {
    timers.current.forEach(clearTimeout)
    timers.current = []
    if (!isActive || !isLoggedIn()) return
    const timeouts = getIdleTimeouts(regulator, config)
    if (timeouts.warning) timers.current.push(setTimeout(warn, timeouts.warning))
    if (timeouts.logout) timers.current.push(setTimeout(logOut, timeouts.logout))
  })

  function warn() {
    if (isLoggedIn()) navigationRef.navigate('InactivityFormSheet', { onResetTimer: reportActivity })
  }

  async function logOut() {
    if (!isLoggedIn()) return
    if (navigationRef.canGoBack()) navigationRef.goBack()
    await Promise.all([fullLogout(ELogoutMethod.Inactivity), wait(2 * AUTH_NAVIGATION_TIMEOUT)])
    navigationRef.navigate('AutoLogoutFormSheet', { onResetTimer: reportActivity })
  }

  useEffect(() => {
    restart()
    const running = timers
    const stopWatching = onActivity(() => restart())
    return () => {
      stopWatching()
      running.current.forEach(clearTimeout)
    }
  }, [isActive, regulator])

  return (
    <View
      style={styles.fill}
      onStartShouldSetResponderCapture={watchTouch}
      onMoveShouldSetResponderCapture={watchTouch}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
