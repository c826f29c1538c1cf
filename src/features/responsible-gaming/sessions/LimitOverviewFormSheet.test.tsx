import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'
import { setupI18n } from '@/i18n/setupI18n'
import { useAuthStore } from '@/login/useAuthStore'
import { LimitOverviewFormSheet } from './LimitOverviewFormSheet'

jest.mock('@/common/limits/overview/LimitOverview', () => ({ LimitOverview: () => null }))
jest.mock('@/common/limits/overview/useLimitOverview', () => ({ useLimitOverview: () => ({ isComplete: true }) }))
jest.mock('@/core/contentful/useConfiguration', () => ({ useConfiguration: () => ({}) }))
jest.mock('@/core/session/presence/useAppState', () => ({ useAppState: () => 'active' }))
jest.mock('@/core/session/useLogout', () => ({ useLogout: () => ({ fullLogout: jest.fn() }) }))

const Stack = createNativeStackNavigator()
const Nothing = () => null
beforeAll(setupI18n)

test.each([
  { source: 'logIn', isScreenReaderOn: false, isOpen: false },
  { source: 'logIn', isScreenReaderOn: true, isOpen: true },
  { source: 'logOut', isScreenReaderOn: true, isOpen: false },
])('$source, with a screen reader: $isScreenReaderOn; open after ten seconds: $isOpen', async row => {
  jest.useFakeTimers()
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValue(row.isScreenReaderOn)
  useAuthStore.setState(({ auth }) => ({ auth: { ...auth, isLoggedIn: true } }))
  const routes = [{ name: 'Root' }, { name: 'LimitOverviewFormSheet', params: { source: row.source } }]
  render(
    <NavigationContainer initialState={{ routes }}>
      <Stack.Navigator>
        <Stack.Screen name="Root" component={Nothing} />
        <Stack.Screen name="LimitOverviewFormSheet" component={LimitOverviewFormSheet} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  // The phone's answer takes a moment.
  await act(async () => {})
  await act(() => jest.advanceTimersByTimeAsync(11_000))
  expect(!!screen.queryByText('Your limits')).toBe(row.isOpen)
  jest.useRealTimers()
})
