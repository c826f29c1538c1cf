import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { navigationRef } from '@/core/links/navigationRef'
import { useIdentityStore } from '@/login/identity'
import { useAuthStore } from '@/login/useAuthStore'
import { inCache } from '@/store/inCache'
import { useShowPostRegistrationOnboarding } from './useShowPostRegistrationOnboarding'

jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => () => new Promise(() => {}) }))

const Stack = createNativeStackNavigator()
const Page = () => null
const dutchPlayer = {
  regulator: 'KSA',
  isAllowedToReceivePromotions: true,
  isAuthenticatedStartupLoaded: true,
} as const

function Effects() {
  useShowPostRegistrationOnboarding(dutchPlayer)
  return null
}
const getTop = () => navigationRef.getCurrentRoute()?.name

test.each(['LimitOverviewFormSheet', 'IdentityVerification', 'NeedsConsent'])('the first steps wait for %s', name => {
  jest.useFakeTimers()
  useAuthStore.getState().setIsLoggedIn(true)
  useIdentityStore.setState({ user: { sub: 'new', is_first_login: true } })
  render(
    <>
      <NavigationContainer ref={navigationRef} initialState={{ routes: [{ name: 'Root' }, { name }] }}>
        <Stack.Navigator>
          <Stack.Screen name="Root" component={Page} />
          <Stack.Screen name={name} component={Page} />
          <Stack.Screen name="PromotionsFormSheet" component={Page} />
        </Stack.Navigator>
      </NavigationContainer>
      <Effects />
    </>,
    { wrapper: inCache() },
  )
  act(() => jest.advanceTimersByTime(5000))
  expect(getTop()).toBe(name)
  act(() => navigationRef.goBack())
  act(() => jest.advanceTimersByTime(5000))
  expect(getTop()).toBe('PromotionsFormSheet')
})
