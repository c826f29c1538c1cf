import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import type { EBoostStatus, EBoostType } from '@/base/enums'
import { useToasts } from '@/design-system/toasts/useToasts'
import { tellLoginEnd } from '@/login/loginEnd'
import { useAuthStore } from '@/login/useAuthStore'
import { showAlert } from '@/platform/alert'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import { getGetConfigurationSettingsQueryKey } from '@/store/api/configuration'
import { createCache, inCache } from '@/store/inCache'
import type { BoostOverviewEntry, BoostUserState } from '@/store/operations/boosts'
import { Outage } from '@/store/outage'
import { BoostButtons } from './BoostButtons'

const mockRequest = jest.fn()
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}))

type Case = {
  status?: EBoostStatus
  boost?: Partial<BoostOverviewEntry>
  state?: BoostUserState
  isFrozen?: boolean
  buttons: string[]
}

function open({ status = 'Active', boost, state, isFrozen = false }: Omit<Case, 'buttons'>) {
  const client = createCache({ staleTime: Infinity })
  client.setQueryData(getGetConfigurationSettingsQueryKey(), {
    regulatorSettings: { regulator: 'KSA' },
    features: { gamesEnabled: true, boostSettings: { optInEnabled: true } },
  })
  client.setQueryData(getGetAuthenticatedStartupQueryKey(), { allowedToReceivePromotions: { isFrozen } })
  const entry: BoostOverviewEntry = {
    id: 1,
    name: 'Jungle',
    boostType: 'HappyHour' as EBoostType,
    contentFilter: { id: 1, contentType: 'Games' },
    boostUserState: { id: 1001, canParticipate: true, ...state },
    ...boost,
  }
  render(<BoostButtons boost={entry} status={status} />, { wrapper: inCache(client) })
}

beforeEach(() => {
  mockRequest.mockReset().mockReturnValue(new Promise(() => {}))
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}))
  jest.mocked(showAlert).mockResolvedValue('confirm')
  tellLoginEnd()
  useAuthStore.getState().setIsLoggedIn(true)
})

// The default brand lets its players cancel boosts.
test.each<Case>([
  { buttons: ['Take part'] },
  { boost: { optIn: true }, buttons: ['Play now', 'Stop taking part'] },
  { boost: { optIn: true }, state: { isCancellable: true }, buttons: ['Play now', 'Cancel'] },
  { state: { isCancellable: true }, buttons: ['Take part'] },
  { boost: { boostType: 'SelfActivated' }, buttons: ['Play now'] },
  { boost: { optIn: true, maxPayout: 50 }, state: { payout: 50 }, buttons: ['Play now', 'Stop taking part'] },
  { boost: { boostType: 'SelfActivated', endDate: 1 }, buttons: [] },
  { status: 'Scheduled', buttons: [] },
  { status: 'Unclaimed', state: { canBeActivated: true }, buttons: ['Activate now'] },
  { status: 'Unclaimed', buttons: [] },
  { status: 'Unclaimed', isFrozen: true, buttons: ['Activate now'] },
])('$status $boost $state shows $buttons', ({ buttons, ...given }) => {
  open(given)
  expect(screen.queryAllByRole('button')).toHaveLength(buttons.length)
  for (const name of buttons) expect(screen.getByText(name)).toBeOnTheScreen()
})

const optedIn = { boost: { optIn: true } }
const waiting = { status: 'Unclaimed', state: { canBeActivated: true } } as const

// Opt-ins name the boost, activations the player's instance of it.
test.each([
  { press: 'Take part', sent: ['/opt-in-items/boost/1/opt-in', '{"optIn":true}'] },
  { press: 'Take part', isFrozen: true },
  { ...optedIn, press: 'Stop taking part', isFrozen: true, sent: ['/opt-in-items/boost/1/opt-in', '{"optIn":false}'] },
  { ...waiting, press: 'Activate now', sent: ['/boosts/1001/activate', undefined] },
  { ...waiting, press: 'Activate now', isFrozen: true },
])('"$press" sends $sent', async ({ press, sent, ...given }) => {
  open(given)
  await act(async () => void fireEvent.press(screen.getByText(press)))
  const writes = mockRequest.mock.calls.filter(([, { method }]) => method === 'POST')
  expect(writes.map(([path, { body }]) => [path, body])).toEqual(sent ? [sent] : [])
})

test('who takes part reads nothing of an answer that got lost', async () => {
  mockRequest.mockImplementation(async (_, { method }) => {
    if (method === 'POST') throw new Outage('')
    return { boostsOverview: [{ id: 1, optIn: true }] }
  })
  open({})
  const button = screen.getByRole('button', { name: 'Take part' })
  await act(async () => void fireEvent.press(button))
  await waitFor(() => expect(button).toBeEnabled())
  expect(useToasts.getState().toasts.map(({ id }) => id)).not.toContain('BoostOptInToast')
})
