import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { useProfile } from '@/core/account/useProfile'
import { navigationRef } from '@/core/links/navigationRef'
import { useAuthStore } from '@/login/useAuthStore'
import { inCache } from '@/store/inCache'
import { Outage } from '@/store/outage'
import { NeedsConsentModal } from './NeedsConsentModal'

const mockRequest = jest.fn()
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))

const Stack = createNativeStackNavigator()
const Lobby = () => useProfile().isError && <Text>Refused</Text>
const findRefusal = () => screen.queryByText('Refused', { includeHiddenElements: true })
const beforeRemove = jest.fn()
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })))

/** The consent screen of a player without contracts to sign; these calls are refused. */
async function open(...refused: string[]) {
  mockRequest.mockReset().mockImplementation(async (path: string, { method }) => {
    if (refused.includes(`${method} ${path}`)) throw { type: 'Unknown' }
    // Nobody may be locked out because there are no preferences.
    return path === '/account/consentsandapprovals' ? { preferences: undefined } : { contracts: [] }
  })
  useAuthStore.setState({ auth: { isLoggedIn: true, precondition: 'NeedsConsent' } })
  const routes = [{ name: 'Root' }, { name: 'NeedsConsent' }]
  render(
    <NavigationContainer ref={navigationRef} initialState={{ routes }}>
      <Stack.Navigator>
        <Stack.Screen name="Root" component={Lobby} />
        <Stack.Screen name="NeedsConsent" component={NeedsConsentModal} listeners={{ beforeRemove }} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: inCache() },
  )
  await act(async () => {})
}
const getOutcome = () => [navigationRef.getCurrentRoute()?.name, useAuthStore.getState().auth.precondition]

test.each([['POST /account/consentsandapprovals'], ['POST /service-contracts/sign']])(
  'the app waits until both writes succeed, not with %s refused',
  async call => {
    await open(call)
    await press('Confirm')
    screen.getByText(/Something went wrong/)
    expect(getOutcome()).toEqual(['NeedsConsent', 'NeedsConsent'])
  },
)

test('after a refusal the screen shows what is still missing by then', async () => {
  await open('POST /account/consentsandapprovals')
  const answer = mockRequest.getMockImplementation()!
  const name = [{ language: 'EN', content: 'House rules' }]
  const contracts = [{ id: 7, name, contractType: 'TermsAndConditions', required: true }]
  mockRequest.mockImplementation(async (path: string, options) =>
    `${options.method} ${path}` === 'GET /service-contracts/sign' ? { contracts } : answer(path, options),
  )
  await press('Confirm')
  expect(screen.getByRole('checkbox', { name: 'House rules' })).not.toBeChecked()
})

test('who has accepted goes on, although the answer got lost', async () => {
  let contracts = [{ id: 7, name: [{ language: 'EN', content: 'House rules' }], contractType: 'TermsAndConditions' }]
  await open('GET /service-contracts/sign')
  const answer = mockRequest.getMockImplementation()!
  mockRequest.mockImplementation(async (path: string, options) => {
    if (path !== '/service-contracts/sign') return answer(path, options)
    if (options.method === 'GET') return { contracts }
    contracts = []
    throw new Outage('')
  })
  await press('Reload')
  fireEvent.press(screen.getByRole('checkbox', { name: 'House rules' }))
  await press('Confirm')
  await waitFor(() => expect(getOutcome()).toEqual(['Root', undefined]))
})

test('both writes together let the player go on once other reads go through, and uncover no old refusal', async () => {
  await open('GET /account/profile')
  const answer = mockRequest.getMockImplementation()!
  let lateRefusals = 1
  mockRequest.mockImplementation(async (path: string, options) =>
    path === '/account/profile' && lateRefusals-- <= 0 ? {} : answer(path, options),
  )
  expect(findRefusal()).toBeTruthy()
  const seen: boolean[] = []
  beforeRemove.mockImplementationOnce(() => seen.push(lateRefusals < 0, !!findRefusal()))
  await press('Confirm')
  await waitFor(() => expect(getOutcome()).toEqual(['Root', undefined]))
  expect(seen).toEqual([true, false])
})

test('nobody consents to what could not be read', async () => {
  await open('GET /service-contracts/sign')
  screen.getByRole('button', { name: 'Reload' })
  screen.getByRole('button', { name: 'Cancel' })
  expect(screen.queryByRole('button', { name: 'Confirm' })).toBeNull()
})
