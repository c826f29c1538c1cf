import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { wait } from '@/core/base/time/wait'
import { navigationRef } from '@/core/links/navigationRef'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import type { EReasonNotAllowedToPlay } from '@/store/enums'
import { createCache, inCache } from '@/store/inCache'
import { DepositGate } from './DepositGate'

jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => () => new Promise(() => {}) }))

const ways = 'Credit card'
test.each<{ reasons?: EReasonNotAllowedToPlay[]; text: string | RegExp; route?: string }>([
  { text: ways },
  { reasons: ['IdentityNotVerified', 'LoginSessionLimitExceeded'], text: ways },
  { reasons: ['PlayingBreak'], text: /You are on a playing break\.View your playing break$/, route: 'PlayingBreak' },
  { reasons: ['Locked', 'SelfExcluded'], text: /You have excluded yourself/, route: 'PlayingBreak' },
  { reasons: ['InRegulatorBlockedList'], text: /You are on the exclusion list of the regulator\.$/ },
])('who may not play by $reasons reads $text where others deposit', async ({ reasons, text, route }) => {
  const client = createCache()
  client.setQueryData(getGetAuthenticatedStartupQueryKey(), { allowedGames: { reasonsNotAllowedToPlay: reasons } })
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
