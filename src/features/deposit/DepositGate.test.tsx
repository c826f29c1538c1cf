import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import type { EReasonNotAllowedToPlay } from '@/base/enums'
import { wait } from '@/base/time/wait'
import { navigationRef } from '@/core/links/navigationRef'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import { getGetDepositMoneyQueryKey } from '@/store/api/deposits'
import { createCache, inCache } from '@/store/inCache'
import { DepositGate } from './DepositGate'

jest.mock('@/common/support/useZendeskMessaging', () => ({ useZendeskMessaging: () => ({ isInitialized: false }) }))
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => () => new Promise(() => {}) }))

const ways = 'Credit card'
test.each<{ reasons?: EReasonNotAllowedToPlay[]; mayDeposit?: boolean; text: string | RegExp; route?: string }>([
  { text: ways },
  { mayDeposit: false, text: /^You cannot make a deposit at the moment/ },
  { reasons: ['IdentityNotVerified', 'LoginSessionLimitExceeded'], text: ways },
  { reasons: ['PlayingBreak'], text: /You are on a playing break\.View your playing break$/, route: 'PlayingBreak' },
  { reasons: ['Locked', 'SelfExcluded'], text: /You have excluded yourself/, route: 'PlayingBreak' },
  { reasons: ['InRegulatorBlockedList'], text: /You are in the official exclusion register\.$/ },
])('who may not play by $reasons reads $text where others deposit', async ({ reasons, mayDeposit, text, route }) => {
  const client = createCache()
  client.setQueryData(getGetAuthenticatedStartupQueryKey(), { allowedGames: { reasonsNotAllowedToPlay: reasons } })
  client.setQueryData(getGetDepositMoneyQueryKey(), { depositsAllowedByRegulator: mayDeposit })
  render(
    <DepositGate>
      <Text>{ways}</Text>
    </DepositGate>,
    { wrapper: inCache(client) },
  )
  expect(screen.root).toHaveTextContent(text)

  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes: [] } as never)
  const dispatch = jest
    .spyOn(navigationRef, 'dispatch')
    .mockReset()
    .mockImplementation(() => {})
  for (const button of screen.queryAllByRole('button')) fireEvent.press(button)
  await act(() => wait(1))
  expect(dispatch.mock.calls).toMatchObject(route ? [[{ payload: { name: route } }]] : [])
})
