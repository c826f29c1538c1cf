import type { FenrookTournamentV2 } from '@/store/operations/fenrook-tournaments'
import type { MultiplierTournamentV2 } from '@/store/operations/multiplier-tournaments'
import type { TournamentPrize } from '@/store/records/tournaments'
import type { ELoyaltyRank } from '../src/base/enums'
import { HOUR, images, inSeconds, texts } from './promotions/parts'

export const WEEKEND_TICKET = 'Weekend ticket'
export const TICKET_WINNERS = 3

/** Hours count from now. */
type Plan = {
  id: number
  name: string
  nameNL: string
  from: number
  to: number
  prizes?: number[]
  players?: number
}

/** Euro for the first, second and third place, for the next seven and for the rest of the first fifty. */
const usualPrizes = [500, 250, 150, 50, 10]
const ranks = [
  [1, 1],
  [2, 2],
  [3, 3],
  [4, 10],
  [11, 50],
] as const

const toTiers = (prizes: number[]): TournamentPrize[] =>
  prizes.map((prize, index) => ({ firstRank: ranks[index]![0], lastRank: ranks[index]![1], prize }))
const sum = (prizes: number[]) =>
  toTiers(prizes).reduce((total, { firstRank, lastRank, prize = 0 }) => total + (lastRank - firstRank + 1) * prize, 0)

/** What both kinds have. */
const plan = ({ id, name, nameNL, from, to, prizes = usualPrizes, players = 250 }: Plan) => ({
  id,
  name,
  nameTranslations: texts(name, nameNL),
  start: inSeconds(from * HOUR),
  end: inSeconds(to * HOUR),
  images: images(name),
  bannerImages: images(name),
  prizes: toTiers(prizes),
  totalNumberOfPlayers: from < 0 ? players : undefined,
})

type MultiplierPlan = Plan &
  Partial<Pick<MultiplierTournamentV2, 'minimumBet' | 'inKindPrizes' | 'bonusCredits' | 'withdrawableCredits'>> & {
    isSport?: boolean
    rank?: ELoyaltyRank
  }

const multiplier = ({ isSport, rank = 'Standard', ...rest }: MultiplierPlan): MultiplierTournamentV2 => ({
  ...plan(rest),
  contentFilter: isSport
    ? { id: 2, contentType: 'Sports', minimumOdds: 1.5, termsAndConditionsLink: '/help' }
    : { id: 1, contentType: 'Games', minimumOdds: undefined, termsAndConditionsLink: '/help' },
  prizePool: sum(rest.prizes ?? usualPrizes),
  inKindPrizes: rest.inKindPrizes ?? [],
  withdrawableCredits: rest.withdrawableCredits ?? 0,
  bonusCredits: rest.bonusCredits ?? 0,
  minimumBet: rest.minimumBet ?? 0.2,
  settings: { numberOfMultipliers: 5, minimumMultiplier: 10 },
  multiplierTournamentLoyaltySettings: { minimumLoyaltyRank: rank },
})

type FenrookPlan = Plan &
  Partial<Pick<FenrookTournamentV2, 'ticketRequirement' | 'additionalRequirement'>> & { price: number; game: string }

const fenrook = ({ price, game, ...rest }: FenrookPlan): FenrookTournamentV2 => ({
  ...plan(rest),
  prizePool: {
    monetaryPrizePool: sum(rest.prizes ?? usualPrizes),
    nonMonetaryPrizePool: { [WEEKEND_TICKET]: TICKET_WINNERS },
  },
  buyInPrice: price,
  rebuyPrice: price,
  maxRebuys: 3,
  ticketRequirement: rest.ticketRequirement ?? null,
  additionalRequirement: rest.additionalRequirement ?? 'Unknown',
  additionalRequirementOther: '',
  gameName: game,
})

const ticketInstead = { buyInTicketPolicy: 'REPLACES_BUY_IN', reBuyTicketPolicy: 'REPLACES_BUY_IN' } as const
const ticketBeside = { buyInTicketPolicy: 'REQUIRED', reBuyTicketPolicy: 'NONE' } as const

/** Tickets that every player has from the start, by tournament. */
export const gifts: Partial<Record<number, number>> = { 404: 2, 406: 1 }

/** Players are in these without registering. */
export const openToAll = [306]

export const createTournaments = () => ({
  multiplier: [
    multiplier({
      id: 301,
      name: 'Friday Lights',
      nameNL: 'Vrijdaglichten',
      from: -20,
      to: 28,
      inKindPrizes: [{ translatableName: texts('Weekend in Lisbon', 'Weekend in Lissabon') }],
    }),
    multiplier({
      id: 302,
      players: 1184,
      name: 'Cup of Storms',
      nameNL: 'Stormbeker',
      from: -9,
      to: 15,
      isSport: true,
      minimumBet: 5,
    }),
    multiplier({
      id: 305,
      players: 96,
      name: 'Golden Table Night',
      nameNL: 'Nacht van de gouden tafel',
      from: -6,
      to: 5,
      rank: 'Gold',
      minimumBet: 1,
      prizes: [2500, 1000, 500, 100, 25],
    }),
    multiplier({
      id: 306,
      players: 412,
      name: 'Orchard Open',
      nameNL: 'Boomgaardopen',
      from: -2,
      to: 0.75,
      prizes: [100, 50, 25],
    }),
    multiplier({ id: 303, name: 'Diamond Weekend', nameNL: 'Diamantweekend', from: 30, to: 78, bonusCredits: 10 }),
    multiplier({ id: 307, name: 'Derby Day', nameNL: 'Derbydag', from: 52, to: 76, isSport: true, minimumBet: 2 }),
    multiplier({ id: 304, players: 873, name: 'Moon Marathon', nameNL: 'Maanmarathon', from: -100, to: -52 }),
    multiplier({ id: 308, players: 640, name: 'Pirate Regatta', nameNL: 'Piratenregatta', from: -200, to: -150 }),
  ],
  fenrook: [
    fenrook({ id: 401, name: 'Rocket Rumble', nameNL: 'Raketrace', from: -12, to: 12, price: 5, game: 'Rocket Rush' }),
    fenrook({
      id: 404,
      players: 187,
      name: 'Lantern Relay',
      nameNL: 'Lantaarnestafette',
      from: -8,
      to: 16,
      price: 10,
      game: 'Dragon Lantern',
      ticketRequirement: ticketInstead,
    }),
    fenrook({
      id: 405,
      players: 64,
      name: 'Phoenix Trials',
      nameNL: 'Feniksproeven',
      from: -5,
      to: 3,
      price: 2.5,
      game: 'Ember Phoenix',
      ticketRequirement: ticketBeside,
    }),
    fenrook({
      id: 406,
      players: 318,
      name: 'Koi Pond Cup',
      nameNL: 'Koivijverbeker',
      from: -4,
      to: 20,
      price: 0,
      game: 'Neon Koi',
      ticketRequirement: { ...ticketInstead, buyInTicketPolicy: 'REQUIRED' },
    }),
    fenrook({
      id: 407,
      players: 41,
      name: 'Titan Duel',
      nameNL: 'Titanenduel',
      from: -3,
      to: 9,
      price: 25,
      game: 'Plinko Bay',
      additionalRequirement: 'ParticipationMinimumLoyaltyRequirementPlatinum',
      prizes: [5000, 2500, 1000, 250, 50],
    }),
    fenrook({ id: 402, name: 'Galleon Run', nameNL: 'Galjoenrace', from: 20, to: 44, price: 5, game: 'Golden Beetle' }),
    fenrook({
      id: 403,
      players: 529,
      name: 'Viking Clash',
      nameNL: 'Vikingstrijd',
      from: -80,
      to: -56,
      price: 1,
      game: 'Diamond Rain',
    }),
  ],
})
