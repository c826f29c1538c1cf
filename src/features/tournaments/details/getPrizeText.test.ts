import type { Tournament } from '../tournamentKind'
import { getPrizeText } from './getPrizeText'

const schedule = { id: 1, name: 'Cup', start: 0, end: 1 }
const multiplier = { ...schedule, minimumBet: 1 }
const fenrook = { ...schedule, buyInPrice: 0 }
const trip = [{ translatableName: [{ language: 'EN' as const, content: 'a trip' }] }]

test.each<[Tournament, string]>([
  [{ ...multiplier, prizePool: 1000.5, inKindPrizes: trip }, '€1,001 & a trip'],
  [{ ...multiplier, inKindPrizes: trip }, '– & a trip'],
  [{ ...multiplier, prizePool: 0, inKindPrizes: [{ translatableName: [] }] }, '€0'],
  [
    { ...fenrook, prizePool: { nonMonetaryPrizePool: { Phone: 1, 'Free spins': 3 }, monetaryPrizePool: 500 } },
    'Phone & 3x Free spins & €500',
  ],
  [{ ...fenrook, prizePool: { nonMonetaryPrizePool: {}, monetaryPrizePool: 0 } }, ''],
  [{ ...fenrook, prizePool: { monetaryPrizePool: 500 } }, '€500'],
])('%j promises "%s"', (tournament, text) => {
  expect(getPrizeText(tournament, 'EN')).toBe(text)
})
