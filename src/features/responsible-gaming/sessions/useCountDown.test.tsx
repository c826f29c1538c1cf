import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { navigationRef } from '@/core/links/navigationRef'
import { useCountDown } from './useCountDown'

const Stack = createNativeStackNavigator()
const logOut = jest.fn()
const Page = () => null
function Recap() {
  useCountDown(logOut)
  return null
}

test.each([
  { cover: 'LimitExceededFormSheet', isLoggedOut: false },
  { cover: 'NoInternetConnection', isLoggedOut: true },
  { cover: 'NeedsConsent', isLoggedOut: true },
  { cover: 'Maintenance', isLoggedOut: true },
])('a player who is leaving is logged out beneath $cover: $isLoggedOut', ({ cover, isLoggedOut }) => {
  jest.useFakeTimers()
  logOut.mockReset()
  render(
    <NavigationContainer ref={navigationRef} initialState={{ routes: [{ name: 'Recap' }, { name: cover }] }}>
      <Stack.Navigator>
        <Stack.Screen name="Recap" component={Recap} />
        <Stack.Screen name={cover} component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  act(() => jest.advanceTimersByTime(11_000))
  expect(logOut).toHaveBeenCalledTimes(isLoggedOut ? 1 : 0)
  jest.useRealTimers()
})
