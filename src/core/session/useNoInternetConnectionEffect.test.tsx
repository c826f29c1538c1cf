import { useNetInfo } from '@react-native-community/netinfo'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { AppState } from 'react-native'
import { navigationRef, resetTo } from '@/core/links/navigationRef'
import { useNoInternetConnectionEffect } from './useNoInternetConnectionEffect'

jest.mock('@/core/contentful/useWebsiteAssets', () => ({ useWebsiteAssets: () => ({}) }))

const Stack = createNativeStackNavigator()
const Page = () => null
function Effects() {
  useNoInternetConnectionEffect()
  return null
}

test('a lost connection covers the app again after a logout', () => {
  jest.useFakeTimers()
  AppState.currentState = 'active'
  jest.mocked(useNetInfo).mockReturnValue({ type: 'wifi', isInternetReachable: false } as never)
  render(
    <>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Root" component={Page} />
          <Stack.Screen name="NoInternetConnection" component={Page} />
        </Stack.Navigator>
      </NavigationContainer>
      <Effects />
    </>,
  )
  for (let time = 1; time <= 2; time++) {
    expect(navigationRef.getCurrentRoute()?.name).toBe('Root')
    act(() => jest.advanceTimersByTime(11_000))
    expect(navigationRef.getCurrentRoute()?.name).toBe('NoInternetConnection')
    act(() => resetTo({ name: 'Root' }))
  }
  jest.useRealTimers()
})
