import { act, renderHook } from '@testing-library/react-native'
import { useToasts } from '@/design-system/toasts/useToasts'
import { usePurchaseLoyaltyReward } from '@/features/loyalty/usePurchaseLoyaltyReward'
import { useClaimMission } from '@/features/missions/useClaimMission'
import { useMultiplierTournamentCancellation } from '@/features/tournaments/entry/useMultiplierTournamentCancellation'
import { tellLoginEnd } from '@/login/loginEnd'
import { useAuthStore } from '@/login/useAuthStore'
import { inCache } from '@/store/inCache'
import { useBoostCancellation } from './boosts/useBoostCancellation'
import { useCancelCashback } from './cashbacks/useCancelCashback'
import { useCancelPlaythroughBonus } from './playthrough-bonuses/useCancelPlaythroughBonus'
import { useCancelSportsBonus } from './sports/useCancelSportsBonus'
import { useClaimSportsBonus } from './sports/useClaimSportsBonus'
import { useRedeemVoucher } from './vouchers/useRedeemVoucher'

const mockRequest = jest.fn()
// What is on offer stays the same here.
jest.mock('@/core/reading/useFreshTerms', () => ({ useFreshTerms: () => async () => true }))
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))
jest.mock('@/store/booster-pack-client/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))

beforeEach(() => {
  jest.useFakeTimers()
  tellLoginEnd()
  useAuthStore.getState().setIsLoggedIn(true)
  useToasts.setState({ toasts: [] })
})
afterEach(() => jest.useRealTimers())

const useBuy = () => usePurchaseLoyaltyReward({ shopItemId: '202', title: 'Scratch card', price: 12.341 }, () => {})
function useCollect() {
  const mission = { id: 504, userStateId: 78, tierCompletionRatio: [], missionCriteria: [] }
  const { claim } = useClaimMission(mission, { success: 'Collected' })
  return { run: claim }
}
function useRedeem() {
  const { run } = useRedeemVoucher(() => {})
  return { run: () => run({ voucherCode: '7' }) }
}
const coins = (spendableLoyaltyCoins: number) => ({ '/loyalty/loyaltystatus': { spendableLoyaltyCoins } })
const collected = (...userStateIds: number[]) => ({
  '/booster-pack/missions': {
    boosterPackMissions: userStateIds.map(userStateId => ({ id: 504, userStateId, status: 'Claimed' })),
  },
})

type Case = {
  useThis: (id: number) => { run: () => unknown }
  /** What the back end answers, by the beginning of the address: before the request, and once its answer got lost. */
  before?: Record<string, unknown>
  after?: Record<string, unknown>
  told: RegExp
}
/** Sends the request, which fails, and lets the reads answer by what stands at the back end before and afterwards. */
async function run(useThis: Case['useThis'], error: unknown, before: object, after: object) {
  let reads = before
  mockRequest.mockImplementation(async (path: string, { method = 'GET' } = {}) => {
    if (method === 'GET') return Object.entries(reads).find(([start]) => path.startsWith(start))?.[1] ?? []
    reads = after
    throw error
  })
  const { result } = renderHook(() => useThis(7), { wrapper: inCache() })
  await act(async () => void result.current.run())
  await act(() => jest.advanceTimersByTimeAsync(10_000))
}
const getTold = () => useToasts.getState().toasts.map(({ description }) => description)

const unknown = /^We don't know yet/
const sportsBonus = (status: string) => ({ '/sports/bonus/overview': [{ id: 7, status }] })
const done = /^This has already been done/
const refused = /^(?!This has)/
const playthrough = (status: string) => ({ '/bonuses/playthrough/history': { items: [{ id: 7, status }] } })
const finished = { '/cashbacks/overview?status=Finished': { cashbacksOverview: [{ id: 7 }] } }
const entry = (registrationStatus: string) => ({
  '/v2/tournaments/multiplier/userstatuses': { statuses: { 7: { registrationStatus } } },
})
const useLeave = (id: number) => useMultiplierTournamentCancellation({ id })

test.each<Case & { what: string }>([
  { what: 'a bonus was cancelled', useThis: useCancelPlaythroughBonus, after: playthrough('Refused'), told: done },
  { what: 'a bonus was paid out', useThis: useCancelPlaythroughBonus, after: playthrough('Completed'), told: refused },
  { what: 'a boost was cancelled', useThis: useBoostCancellation, told: done },
  { what: 'a cashback was cancelled', useThis: useCancelCashback, told: done },
  { what: 'a cashback has ended', useThis: useCancelCashback, after: finished, told: refused },
  { what: 'a free bet runs', useThis: useClaimSportsBonus, after: sportsBonus('Active'), told: done },
  { what: 'a free bet waits', useThis: useClaimSportsBonus, after: sportsBonus('ReadyToBeClaimed'), told: refused },
  { what: 'a free bet is gone', useThis: useCancelSportsBonus, told: /^This promotion has already ended/ },
  { what: 'the player has left', useThis: useLeave, after: entry('CanRegister'), told: done },
  { what: 'the player takes part', useThis: useLeave, after: entry('ActiveRegistration'), told: refused },
])('when it is refused and $what on another device, the player reads $told', async ({ useThis, after = {}, told }) => {
  await run(useThis, { type: 'Other' }, {}, after)
  expect(getTold()).toEqual([expect.stringMatching(told)])
})

test.each<Case & { what: string }>([
  { what: 'a cashback is nowhere', useThis: useCancelCashback, told: /has been cancelled/ },
  {
    what: 'a cashback has ended',
    useThis: useCancelCashback,
    after: finished,
    told: unknown,
  },
  { what: 'a boost is nowhere', useThis: useBoostCancellation, told: /has been cancelled/ },
  {
    what: 'a boost has ended',
    useThis: useBoostCancellation,
    after: { '/boosts?ids=7': { boostsOverview: [{ id: 1 }] } },
    told: unknown,
  },
  {
    what: 'a bonus was refused',
    useThis: useCancelPlaythroughBonus,
    after: { '/bonuses/playthrough/history': { items: [{ id: 7, status: 'Refused' }] } },
    told: /has been cancelled/,
  },
  {
    what: 'a bonus was paid out',
    useThis: useCancelPlaythroughBonus,
    after: { '/bonuses/playthrough/history': { items: [{ id: 7, status: 'Completed' }] } },
    told: unknown,
  },
  {
    what: 'a free bet is active',
    useThis: id => useClaimSportsBonus(id, 'FreeBet'),
    after: { '/sports/bonus/overview': [{ id: 7, status: 'Active' }] },
    told: /costs you nothing/,
  },
  {
    what: 'a deposit bonus is active',
    useThis: id => useClaimSportsBonus(id, 'Deposit'),
    after: { '/sports/bonus/overview': [{ id: 7, status: 'Active' }] },
    told: /^Your bonus is active/,
  },
  {
    what: 'a free bet has expired',
    useThis: useClaimSportsBonus,
    after: { '/sports/bonus/overview': [{ id: 7, status: 'Expired' }] },
    told: unknown,
  },
  {
    what: 'a voucher behind many others was used',
    useThis: useRedeem,
    after: { '/vouchers?resultsPerPage=100': { data: [{ code: '7', status: 'Used' }] } },
    told: /redeemed/,
  },
  { what: 'the price was paid', useThis: useBuy, before: coins(340.5), after: coins(328.159), told: /You .* ordered/ },
  { what: 'old points have expired', useThis: useBuy, before: coins(340.5), after: coins(328.5), told: unknown },
  { what: 'a mission is collected', useThis: useCollect, after: collected(77, 78), told: /Collected/ },
  { what: 'only an older mission is collected', useThis: useCollect, after: collected(77), told: unknown },
])('when the answer got lost and $what, the player reads $told', async ({ useThis, before = {}, after = {}, told }) => {
  await run(useThis, new TypeError('Network request failed'), before, after)
  expect(getTold()).toEqual([expect.stringMatching(told)])
})
