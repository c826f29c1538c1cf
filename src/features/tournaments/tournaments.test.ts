import type { FenrookTournamentV2 } from '@/store/operations/fenrook-tournaments'
import type { MultiplierTournamentV2 } from '@/store/operations/multiplier-tournaments'
import { getTournamentRankingPrize } from './getTournamentRankingPrize'
import { getStakeLabel, isTicketOnlyStake } from './stake'
import { getItemType, ItemType } from './tournamentKind'

const cup = [{ language: 'EN' as const, content: 'Cup' }]

test.each([
  { isMultiplier: true, row: { prize: 25 }, text: '€25.00' },
  { isMultiplier: true, row: {}, text: '€0.00' },
  { isMultiplier: true, row: { prize: 25, inKindPrize: { translatableName: cup } }, text: '€25.00 + Cup' },
  { isMultiplier: true, row: { prize: 0, inKindPrize: { translatableName: cup } }, text: 'Cup' },
  { isMultiplier: false, row: { prize: 25, nonMonetaryPrize: 'Ticket' }, text: 'Ticket + €25.00' },
  { isMultiplier: false, row: { prize: 0, nonMonetaryPrize: 'Ticket' }, text: 'Ticket' },
  { isMultiplier: false, row: { nonMonetaryPrize: '' }, text: '€0.00' },
])('$row wins $text', ({ isMultiplier, row, text }) => {
  expect(getTournamentRankingPrize(row, isMultiplier, 'EN')).toBe(text)
})

test.each([
  { price: 5, policy: undefined, label: '€5' },
  { price: 0, policy: 'NONE', label: '€0' },
  { price: 5, policy: 'REQUIRED', label: '€5 and ticket' },
  { price: 0, policy: 'REPLACES_BUY_IN', label: 'ticket' },
] as const)('an entry for $price with policy $policy costs $label', ({ price, policy, label }) => {
  expect(getStakeLabel({ price, policy, amount: `€${price}`, separator: 'and', ticket: 'ticket' })).toBe(label)
  expect(isTicketOnlyStake(price, policy)).toBe(label === 'ticket')
})

test.each([
  [undefined, ItemType.ContentLoader],
  [{ buyInPrice: 0 } as FenrookTournamentV2, ItemType.FenrookTournament],
  [{ minimumBet: 0.2 } as MultiplierTournamentV2, ItemType.MultiplierTournament],
  [
    { minimumBet: 0.2, contentFilter: { id: 1, contentType: 'Sports' } } as MultiplierTournamentV2,
    ItemType.MultiplierSportTournament,
  ],
])('the cell of %j', (tournament, type) => {
  expect(getItemType(tournament)).toBe(type)
})
