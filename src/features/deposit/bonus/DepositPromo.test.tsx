import { act, render, renderHook, screen, waitFor } from '@testing-library/react-native'
import { View } from 'react-native'
import { useBonusStore } from '@/core/preferences/useBonusStore'
import { useAuthStore } from '@/login/useAuthStore'
import { inCache } from '@/store/inCache'
import { DepositPromo } from './DepositPromo'
import { useSelectedBonus } from './useSelectedBonus'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}))
const bonus = { id: 3, name: 'Spring', percentage: 50, limit: 30, minimalValidDeposit: 20 }
const mockReads: Record<string, unknown> = {}
jest.mock('@/store/useCustomInstance', () => ({
  useCustomInstance: () => (path: string) =>
    path in mockReads ? Promise.resolve(mockReads[path] ?? Promise.reject(new Error())) : new Promise(() => {}),
}))

const sent = jest.fn()
function Form({ amount }: { amount: number }) {
  sent(useSelectedBonus().bonus?.id)
  return (
    <View testID="form">
      <DepositPromo depositAmount={amount} />
    </View>
  )
}

test.each([
  { chosen: 3, amount: 100, text: /^Spring appliedBonus: €30.00/, carried: 3 },
  {
    chosen: 3,
    amount: 10,
    text: /requires a higher deposit.*Spring conditions not metMinimum amount: €20.00/,
    carried: 3,
  },
  { chosen: 3, amount: 100, isFrozen: true, text: /Available deposit bonus/, carried: undefined },
  { chosen: 3, amount: 100, bonusesEnabled: false, text: /^$/, carried: undefined },
  { chosen: 3, amount: 100, isRefused: true, text: /^$/, carried: undefined },
  // Chosen long ago, and no longer on offer.
  { chosen: 8, amount: 100, text: /^Available deposit bonusSpring/, carried: undefined },
])(
  'with bonus $chosen and €$amount: $text',
  async ({ chosen, amount, isFrozen = false, bonusesEnabled = true, isRefused = false, text, carried }) => {
    mockReads['/bonuses/deposit/claimable'] = isRefused ? undefined : { items: [bonus] }
    mockReads['/configuration/settings'] = { regulatorSettings: { regulator: 'BGC' }, features: { bonusesEnabled } }
    mockReads['/authentication/startup'] = { allowedToReceivePromotions: { isAllowed: true, isFrozen } }
    useAuthStore.getState().setIsLoggedIn(true)
    useBonusStore.getState().setSelectedDepositBonusId(chosen)
    render(<Form amount={amount} />, { wrapper: inCache() })
    await waitFor(() => expect(screen.getByTestId('form')).toHaveTextContent(text))
    await waitFor(() => expect(sent).toHaveBeenLastCalledWith(carried))
  },
)

test('a deposit waits until the player is known to get promotions, or its bonus would be lost', async () => {
  delete mockReads['/authentication/startup']
  useAuthStore.getState().setIsLoggedIn(true)
  useBonusStore.getState().setSelectedDepositBonusId(3)
  const { result } = renderHook(() => useSelectedBonus(), { wrapper: inCache() })
  await act(async () => {})
  expect(result.current.isLoading).toBe(true)
})
