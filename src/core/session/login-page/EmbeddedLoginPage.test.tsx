import { QueryClientProvider } from '@tanstack/react-query'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Linking, Text } from 'react-native'
import { client } from '@/core/queryClient'
import { setupI18n } from '@/i18n/setupI18n'
import { useAuthStore } from '@/login/useAuthStore'
import { identityProvider } from '@/platform/identityProvider'
import { Auth0ScreenHint } from './Auth0ScreenHint'
import { EmbeddedLoginPage } from './EmbeddedLoginPage'
import { useAuth0Authorize } from './useAuth0Authorize'
import { closeLoginPage } from './useEmbeddedLoginStore'

function LoginButton() {
  const { authorize } = useAuth0Authorize()
  return <Text onPress={() => void authorize({ screenHint: Auth0ScreenHint.Login })}>Log in</Text>
}

beforeAll(setupI18n)

test('a login goes on in an app, or in the browser where its provider allows no other place', async () => {
  const credentials = { accessToken: 'token', idToken: '', expiresAt: 9e9 }
  const authorize = jest.fn(async () => credentials)
  Object.assign(identityProvider, { authorize })
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
  render(
    <QueryClientProvider client={client}>
      <LoginButton />
      <EmbeddedLoginPage renderFailure={() => null} />
    </QueryClientProvider>,
  )
  fireEvent.press(screen.getByText('Log in'))
  await screen.findByTestId('login-page')
  function ask(url: string) {
    let isAllowed: unknown
    act(() => {
      isAllowed = screen.getByTestId('login-page').props.onShouldStartLoad({ url, isTopFrame: true })
    })
    return isAllowed
  }

  expect(ask('https://login.brand.example/password')).toBe(true)
  expect(ask('itsme://identify')).toBe(false)
  expect(openURL).toHaveBeenCalledWith('itsme://identify')

  // A login that the browser never answers makes way for another.
  authorize.mockReturnValueOnce(new Promise(() => {}))
  ask('https://accounts.google.com/o/oauth2/v2/auth?client_id=1')
  expect(screen.queryByTestId('login-page')).toBeNull()
  act(closeLoginPage)
  fireEvent.press(screen.getByText('Log in'))
  await screen.findByTestId('login-page')

  expect(ask('https://accounts.google.com/o/oauth2/v2/auth?client_id=1')).toBe(false)
  await waitFor(() => expect(useAuthStore.getState().auth.isLoggedIn).toBe(true))
  const parameters = expect.objectContaining({ connection: 'google-oauth2' })
  expect(authorize).toHaveBeenCalledWith(expect.objectContaining({ parameters }))
  expect(screen.queryByTestId('login-page')).toBeNull()
})
