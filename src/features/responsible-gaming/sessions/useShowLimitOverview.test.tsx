import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { useEffect } from 'react'
import { closeFormSheets } from '@/core/links/closeFormSheets'
import { navigationRef } from '@/core/links/navigationRef'
import { PlayLobbyScreenWithAuthentication } from '@/features/play/PlayLobbyScreen'
import { useAuthStore } from '@/login/useAuthStore'
import { closeDialogs } from '@/platform/closeDialogs'
import { getGetConfigurationSettingsQueryKey } from '@/store/api/configuration'
import { createCache, inCache } from '@/store/inCache'
import { isLimitOverviewDue, useShowLimitOverview } from './useShowLimitOverview'

jest.mock('@/platform/closeDialogs', () => ({ closeDialogs: jest.fn() }))
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => () => new Promise(() => {}) }))
const Stack = createNativeStackNavigator()
const Page = () => null
const limits = { areThere: false }
function Limits({ route }: { route: { params?: { onSeen?: () => void } } }) {
  useEffect(() => {
    if (limits.areThere) route.params?.onSeen?.()
  })
  return null
}
let context: 'casino' | 'sport' = 'casino'
function Lobby() {
  useShowLimitOverview(context)
  return null
}
const getTopLater = (ms = 5000) => {
  act(() => jest.advanceTimersByTime(ms))
  return navigationRef.getCurrentRoute()?.name
}

// The tabs of the sportsbook lead to promotions and help too.
test.each(['casino', 'sport'] as const)('limits unseen after a login to %s come back, and lock nobody out', half => {
  jest.useFakeTimers()
  context = half
  limits.areThere = false
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Root" component={Lobby} />
        <Stack.Screen name="LimitOverviewFormSheet" component={Limits} />
        <Stack.Screen name="DepositMethodSelection" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  act(() => useAuthStore.getState().setIsLoggedIn(true))
  // A link that asked for the login closes all sheets and then opens its screen.
  act(() => void closeFormSheets())
  act(() => navigationRef.navigate('DepositMethodSelection'))
  expect(getTopLater()).toBe('DepositMethodSelection')

  act(() => navigationRef.goBack())
  expect(getTopLater()).toBe('LimitOverviewFormSheet')
  act(() => navigationRef.goBack())
  expect(getTopLater()).toBe('Root')
  limits.areThere = true
  expect(getTopLater(60_000)).toBe('LimitOverviewFormSheet')
  jest.mocked(closeDialogs).mockClear()
  act(() => navigationRef.goBack())
  expect(getTopLater()).toBe('Root')
  // Questions that are open by then stay.
  expect(closeDialogs).not.toHaveBeenCalled()
  act(() => useAuthStore.getState().setIsLoggedIn(false))
  jest.useRealTimers()
})

test('who logs in at live tables that a link has opened sees the limits there, and leaves if they stay unread', () => {
  jest.useFakeTimers()
  context = 'casino'
  limits.areThere = false
  const client = createCache()
  client.setQueryData(getGetConfigurationSettingsQueryKey(), { regulatorSettings: { regulator: 'KSA' } })
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Root" component={Lobby} />
        <Stack.Screen name="LimitOverviewFormSheet" component={Limits} />
        <Stack.Screen name="PlayLobby" component={PlayLobbyScreenWithAuthentication} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: inCache(client) },
  )
  const openTables = () =>
    act(() => navigationRef.navigate('PlayLobby', { gameStudioUrlName: 'studio', gameLobbyUrlName: 'tables' }))
  openTables()
  expect(getTopLater()).toBe('PlayLobby')
  act(() => useAuthStore.getState().setIsLoggedIn(true))
  expect(getTopLater()).toBe('LimitOverviewFormSheet')
  act(() => navigationRef.goBack())
  expect(getTopLater()).toBe('Root')

  // Who has left the tables before the limits came stays where he was.
  expect(getTopLater(60_000)).toBe('LimitOverviewFormSheet')
  act(() => navigationRef.goBack())
  const lobby = navigationRef.getCurrentRoute()
  openTables()
  act(() => navigationRef.goBack())
  expect(navigationRef.getCurrentRoute()).toBe(lobby)
  jest.useRealTimers()
})

test.each([
  { context: 'casino', last: undefined, isDue: true },
  { context: 'casino', last: 'casino', isDue: false },
  { context: 'sport', last: 'casino', isDue: true },
  { context: 'casino', last: 'sport', isDue: false },
] as const)('limit overview on coming from $last to $context: $isDue', ({ context, last, isDue }) => {
  expect(isLimitOverviewDue(context, last)).toBe(isDue)
})
