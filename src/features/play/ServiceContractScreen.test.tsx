import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { render, screen } from '@testing-library/react-native'
import { Linking } from 'react-native'
import type { AppParamList } from '@/core/screens/AppStack'
import { inCache } from '@/store/inCache'
import { ServiceContractScreen } from './ServiceContractScreen'

const mockContracts = [
  { contractType: 'Terms', latestVersion: { content: [{ language: 'EN', content: 'https://a.example' }] } },
]
jest.mock('@/store/useCustomInstance', () => ({
  useCustomInstance: () => () => Promise.resolve({ contracts: mockContracts }),
}))

const Stack = createNativeStackNavigator<AppParamList>()

test('a mail address in a contract opens the mail app, and the text stays', async () => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('<a href="mailto:help@a.example">Help</a>'))
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen
          name="ServiceContract"
          component={ServiceContractScreen}
          initialParams={{ serviceContractType: 'Terms' }}
        />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: inCache() },
  )
  const { onShouldStartLoad } = (await screen.findByTestId('service-contract')).props
  expect(onShouldStartLoad({ url: 'https://b.example', isTopFrame: true })).toBe(true)
  expect(onShouldStartLoad({ url: 'mailto:help@a.example', isTopFrame: true })).toBe(false)
  expect(openURL.mock.calls).toEqual([['mailto:help@a.example']])
})
