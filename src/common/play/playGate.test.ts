import { getPlayGate } from './playGate'
import { getBalanceLimitBlocking } from './useBalanceLimitBlocksPlay'
import { getReasonRoute } from './useReasonNotAllowedToPlayAction'

test.each([
  { mode: 'play', player: { isLoggedIn: false }, gate: 'signIn' },
  { mode: 'demo', player: { isLoggedIn: false }, gate: 'open' },
  { mode: 'demo', player: { isLoggedIn: false, requiresLoginForDemo: true }, gate: 'signIn' },
  { mode: 'play', player: { isLoggedIn: true }, gate: 'open' },
  { mode: 'play', player: { isLoggedIn: true, isAllowedToPlay: true }, gate: 'open' },
  { mode: 'play', player: { isLoggedIn: true, isAllowedToPlay: false }, gate: 'refused' },
  { mode: 'demo', player: { isLoggedIn: true, isAllowedToPlay: false }, gate: 'refused' },
] as const)('$mode for $player: $gate', ({ mode, player, gate }) => {
  expect(getPlayGate(mode, player)).toBe(gate)
})

test('a bank account is verified where the operator keeps it', () => {
  expect(getReasonRoute('BankAccountNotVerified', true)).toBe('PaymentCredentials')
  expect(getReasonRoute('BankAccountNotVerified', false)).toBe('BankAccountSelection')
})

test.each([
  { startsAt: null, isUpcoming: false, isEnabled: false },
  { startsAt: 1001, isUpcoming: true, isEnabled: false },
  { startsAt: 1000, isUpcoming: false, isEnabled: true },
])('a balance limit that blocks play from $startsAt', ({ startsAt, isUpcoming, isEnabled }) => {
  expect(getBalanceLimitBlocking(startsAt, 1_000_000)).toEqual({
    balanceLimitBlockingPlayStartsAt: startsAt,
    isBalanceLimitBlockingPlayUpcoming: isUpcoming,
    isBalanceLimitBlockingPlayEnabled: isEnabled,
  })
})
