import { isPromotionItemEligible, type Viewer } from './promotionEligibility'

const visitor: Viewer = { isLoggedIn: false }
const player: Viewer = { isLoggedIn: true, rankName: 'Gold', hasDeposited: true }

test.each<[ranks: string[], isWelcome: boolean, viewer: Viewer, isEligible: boolean]>([
  [[], false, visitor, true],
  [['Gold'], false, visitor, false],
  [['Gold', 'Standard'], true, visitor, true],
  [[], false, player, true],
  [['Gold'], false, player, true],
  [['Standard'], false, player, false],
  [['Gold'], true, player, false],
  [['Standard'], true, { ...player, hasDeposited: false }, true],
  [['Standard'], true, { ...player, hasDeposited: undefined }, true],
  [['Standard'], false, { isLoggedIn: true }, false],
])('for ranks %j, before the first deposit %s: %j sees it %s', (ranks, isWelcome, viewer, isEligible) => {
  const item = { loyaltyRanks: ranks.map(code => ({ code })), showBeforeFirstDeposit: isWelcome }
  expect(isPromotionItemEligible(item, viewer)).toBe(isEligible)
})
