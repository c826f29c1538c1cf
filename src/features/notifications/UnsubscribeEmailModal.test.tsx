import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { setupI18n } from '@/i18n/setupI18n'
import { tellLoginEnd } from '@/login/loginEnd'
import { inCache } from '@/store/inCache'
import { UnsubscribeEmailModal } from './UnsubscribeEmailModal'

const Stack = createNativeStackNavigator()

test('the form stays when a login ends, without the address that was typed', async () => {
  await setupI18n()
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="UnsubscribeEmail" component={UnsubscribeEmailModal} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: inCache() },
  )
  const address = screen.getByLabelText(/E-mail address/)
  fireEvent.changeText(address, 'ann@example.com')
  expect(address).toHaveDisplayValue('ann@example.com')
  act(tellLoginEnd)
  expect(address).toHaveDisplayValue('')
})
