import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { wait } from '@/base/time/wait'
import { updateAppLanguage } from '@/i18n/language/useAppLanguageStore'
import { getGetConfigurationSettingsQueryKey, getGetLimitConfigurationsQueryKey } from '@/store/api/configuration'
import { createCache, inCache } from '@/store/inCache'
import type { UserLimitV2 } from '@/store/operations/deposit-limits'
import { DepositLimitCard } from './DepositLimitCard'

const mockNavigate = jest.fn()
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}))
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => () => new Promise(() => {}) }))

const client = createCache()
client.setQueryData(getGetLimitConfigurationsQueryKey({}), {
  depositLimitConfigurations: { enabledPeriods: ['Weekly'], minimumWeeklyLimit: 10 },
})

beforeAll(() => updateAppLanguage('EN'))
beforeEach(() => mockNavigate.mockClear())

const renderCard = (depositLimit?: UserLimitV2) =>
  render(
    <DepositLimitCard
      period="Weekly"
      depositLimit={depositLimit}
      openZendeskMessaging={() => {}}
      isZendeskLoading={false}
    />,
    { wrapper: inCache(client) },
  )

const save = async (amount: string) => {
  fireEvent.changeText(screen.getByLabelText('Change your weekly limit'), amount)
  await act(async () => fireEvent.press(screen.getByText('Save weekly limit')))
}

test.each([
  ['', 'Choose an amount for your weekly deposit limit.'],
  ['5', 'The minimum weekly deposit limit is €10.00.'],
  ['1.000,50', /^Enter a valid amount/],
])('a limit of %s is refused', async (amount, message) => {
  renderCard()
  await save(amount)
  await act(() => wait(100))
  expect(screen.getByText(message)).toBeOnTheScreen()
  expect(mockNavigate).not.toHaveBeenCalled()
})

test('a limit typed with a comma is confirmed as a number, and stays in the field until the back end has accepted it', async () => {
  renderCard()
  await save('100,50')
  await waitFor(() => expect(mockNavigate).toHaveBeenCalled())
  const [route, { resetForm, ...change }] = mockNavigate.mock.calls[0]
  expect(route).toBe('DepositLimitConfirmationFormSheet')
  expect(change).toEqual({ period: 'Weekly', updateRequestType: 'Update', newLimit: 100.5 })

  expect(screen.getByDisplayValue('100,50')).toBeOnTheScreen()
  act(() => resetForm())
  expect(screen.queryByDisplayValue('100,50')).toBeNull()
})

test('what is typed while the limits are read anew is not asked for', async () => {
  jest.useFakeTimers()
  renderCard()
  const field = screen.getByLabelText('Change your weekly limit')
  fireEvent.changeText(field, '100')
  fireEvent.press(screen.getByText('Save weekly limit'))
  fireEvent.changeText(field, '40')
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(mockNavigate).not.toHaveBeenCalled()
  jest.useRealTimers()
})

test.each(['KSA', 'BGC'])(
  'a raised limit that waits for a talk offers the chat only under Dutch rules: %s',
  regulator => {
    client.setQueryData(getGetConfigurationSettingsQueryKey(), { regulatorSettings: { regulator } })
    renderCard({
      currentLimit: {
        value: 100,
        detailedStatus: 'AwaitingResponsibleGamingContactMoment',
        enhancedStatusDetails: { currentLimitDetailedStatus: 'AwaitingResponsibleGamingContactMoment' },
      },
      upcomingLimit: { value: 500, updateRequestId: 7 },
    })
    expect(screen.getByText(/We need to talk to you/)).toBeOnTheScreen()
    expect(screen.queryAllByText('Open chat')).toHaveLength(regulator === 'KSA' ? 1 : 0)
  },
)

test('a change whose figures are missing is not told as a limit of 0', () => {
  renderCard({
    period: 'Weekly',
    currentLimit: {
      value: 100,
      enhancedStatusDetails: { currentLimitDetailedStatus: 'AwaitingCooldownPeriodUpdateRequest' },
    },
  })
  expect(screen.getByText('Your weekly deposit limit will change to – on –.')).toBeOnTheScreen()
})
