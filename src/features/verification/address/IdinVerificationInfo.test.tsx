import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { navigationRef } from '@/core/links/navigationRef'
import { useAuthStore } from '@/login/useAuthStore'
import { createCache, inCache } from '@/store/inCache'
import { IdinVerificationInfo } from './IdinVerificationInfo'

const mockRequest = jest.fn()
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))
jest.mock('@/core/links/openExternal', () => ({ openExternal: async () => true }))

const Stack = createNativeStackNavigator()
const domicile = { street: 'Dam', houseNumber: '1', postalCode: '1012 JS', city: 'Amsterdam', countryCode: 'NL' }
const Page = () => <IdinVerificationInfo domicile={domicile} status="Unverified" />
const getSent = () => mockRequest.mock.calls.flatMap(([, { body }]) => (body ? [JSON.parse(body).isIdinRetry] : []))

test('the check goes on after the bank, also if the reads before it have waited for the return', async () => {
  const client = createCache()
  let read = () => {}
  jest.spyOn(client, 'invalidateQueries').mockReturnValueOnce(new Promise(resolve => (read = resolve)))
  mockRequest.mockResolvedValue({ idinCheckUrl: 'https://bank.example' })
  useAuthStore.getState().setIsLoggedIn(true)
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="AddressVerification" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: inCache(client) },
  )
  await act(async () => void fireEvent.press(screen.getByText('Verify now')))
  expect(getSent()).toEqual([undefined])

  await act(async () => navigationRef.navigate('AddressVerification', { isIdinReturn: 'true' }))
  await act(async () => read())
  expect(getSent()).toEqual([undefined, 'true'])
})
