import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { navigationRef } from '@/core/links/navigationRef'
import { useToasts } from '@/design-system/toasts/useToasts'
import { useAuthStore } from '@/login/useAuthStore'
import { inCache } from '@/store/inCache'
import { useAccountForm } from './useAccountForm'

const Stack = createNativeStackNavigator()
const send = jest.fn()
const storeOnDevice = jest.fn()
const general = 'Something went wrong. Try again later or contact support if the problem persists.'

function Form() {
  const { formState, errorMessage } = useAccountForm({
    changes: ['email'],
    initialValues: { email: 'a@b.co' },
    validate: () => ({}),
    send,
    toastId: 'Email',
    success: 'Changed',
    refusal: { group: 'profile.personalInfo.changeEmail.changeEmailErrorType' },
    findField: reason => (reason === 'InvalidEmail' ? 'email' : undefined),
    onSuccess: storeOnDevice,
  })
  return (
    <>
      <Text onPress={formState.handleSubmit}>Send</Text>
      <Text testID="field">{formState.errors.email}</Text>
      <Text testID="form">{errorMessage}</Text>
    </>
  )
}

async function submit() {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Root">{() => <Text>Home</Text>}</Stack.Screen>
        <Stack.Screen name="ChangeEmail" component={Form} />
        <Stack.Screen name="Debug">{() => <Text>Above</Text>}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: inCache() },
  )
  act(() => navigationRef.navigate('ChangeEmail'))
  await act(async () => {
    fireEvent.press(screen.getByText('Send'))
  })
}
const getRoutes = () => navigationRef.getRootState()!.routes.map(({ name }) => name)
const getToasts = () => useToasts.getState().toasts.map(({ description }) => description)

beforeEach(() => {
  jest.clearAllMocks()
  useAuthStore.getState().setIsLoggedIn(true)
  useToasts.setState({ toasts: [] })
})

test.each([
  { error: { type: 'InvalidEmail' }, field: 'This e-mail address is not valid.', form: '' },
  { error: { type: 'EmailAlreadyUsed' }, field: '', form: 'This e-mail address is already in use.' },
  { error: { type: 'SomethingNew' }, field: '', form: general },
  { error: 'Bad gateway', field: '', form: general },
])('a refusal by $error is told in its place, and the form stays', async ({ error, field, form }) => {
  send.mockRejectedValue(error)
  await submit()
  expect(screen.getByTestId('field')).toHaveTextContent(field)
  expect(screen.getByTestId('form')).toHaveTextContent(form)
  expect(getRoutes()).toEqual(['Root', 'ChangeEmail'])
  expect(getToasts()).toEqual([])
})

test.each([
  { answer: 'success', toast: 'Changed', stored: 1 },
  { answer: 'refusal', toast: general, stored: 0 },
])('a $answer that comes after the form was left is told all the same', async ({ answer, toast, stored }) => {
  let finish = () => {}
  send.mockReturnValue(
    new Promise<void>((resolve, reject) => (finish = () => (answer === 'success' ? resolve() : reject({})))),
  )
  await submit()
  act(() => navigationRef.goBack())
  act(() => navigationRef.navigate('Debug'))
  await act(async () => finish())
  expect(getToasts()).toEqual([toast])
  expect(storeOnDevice).toHaveBeenCalledTimes(stored)
  expect(getRoutes()).toEqual(['Root', 'Debug'])
})
