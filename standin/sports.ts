import type { BetCard, SportsDataEvent, SportsDataRecord } from '@/store/operations/altenar'
import type { UnixSeconds } from '@/store/records/common'

export type Sport = SportsDataRecord & { name: string; icon: string }
type Competitor = SportsDataRecord & { name: string }
/** What can be bet on in a match, with its possible outcomes. */
type Market = { id: number; name: string; oddIds: number[] }
type Odd = SportsDataRecord & { name: string; price: number }

type Match = Required<SportsDataEvent> & {
  name: string
  startDate: UnixSeconds
  marketIds: number[]
  /** While it is played. */
  live?: { minute: number; score: [home: number, away: number] }
}

/** One odd of one match, raised for a while. */
type BoostedCard = Required<BetCard> & { id: number; boostInfo: { price: number } }

/** The sportsbook partner's whole offer: flat lists that refer to each other by id, as its own answers do. */
export type Sportsbook = {
  sports: Sport[]
  categories: Competitor[]
  champs: (Competitor & { catId: number; sportId: number })[]
  competitors: Competitor[]
  /** By start. */
  events: Match[]
  markets: Market[]
  odds: Odd[]
  betCards: BoostedCard[]
}

const MINUTE = 60
export const FOOTBALL = 66

const sports: Sport[] = [
  { id: FOOTBALL, name: 'Football', icon: 'soccer-ball' },
  { id: 67, name: 'Basketball', icon: 'basketball' },
  { id: 68, name: 'Tennis', icon: 'tennis-ball' },
  { id: 70, name: 'Ice hockey', icon: 'hockey' },
]

const categories = [
  { id: 1, name: 'Coast' },
  { id: 2, name: 'Highlands' },
  { id: 3, name: 'World' },
]

/** Each league's sides, the strongest first. */
const leagues: [id: number, name: string, sportId: number, catId: number, sides: string[]][] = [
  [
    11,
    'Coastal League',
    FOOTBALL,
    1,
    ['Northport Rovers', 'Harbour United', 'Lake City', 'Seagate', 'Old Mill', 'Redstone', 'Westbridge', 'Eastfield'],
  ],
  [12, 'Highland Cup', FOOTBALL, 2, ['Thornwick', 'Vale Athletic', 'Corrin', 'Greywater', 'Pinewick', 'Elmspire']],
  [13, 'City Hoops', 67, 1, ['Lake City Herons', 'Redstone Bisons', 'Northport Tide', 'Seagate Comets']],
  [14, 'Lantern Open', 68, 3, ['M. Terrellis', 'J. Ostvik', 'A. Quenby', 'L. Farrowen', 'P. Solheny', 'R. Danvik']],
  [15, 'Frost League', 70, 2, ['Frostholm', 'Greywater Wolves', 'Icefall', 'Pinewick Owls']],
]

const competitors = leagues.flatMap(([league, , , , sides]) =>
  sides.map((name, place) => ({ id: league * 100 + place, name })),
)

/** Matches by league and place of both sides; minutes count from now, and those under way have a score. */
const calendar: [league: number, home: number, away: number, inMinutes: number, score?: [number, number]][] = [
  [11, 0, 2, 95],
  [11, 1, 4, 95],
  [11, 3, 5, -38, [1, 0]],
  [12, 1, 0, -71, [2, 2]],
  [13, 0, 1, -26, [48, 51]],
  [14, 0, 3, -52, [1, 1]],
  [12, 2, 4, 185],
  [14, 1, 2, 130],
  [13, 2, 3, 240],
  [15, 0, 1, 150],
  [11, 6, 7, 1500],
  [11, 2, 1, 1620],
  [12, 3, 5, 1740],
  [14, 4, 5, 1440],
  [15, 2, 3, 1560],
  [13, 1, 2, 2880],
  [11, 4, 0, 2970],
  [11, 5, 3, 2970],
  [12, 0, 2, 3090],
  [12, 4, 1, 4320],
  [11, 7, 2, 4410],
  [11, 0, 1, 5820],
  [12, 5, 0, 5820],
  [11, 3, 6, 7260],
  [11, 4, 7, 7260],
  [12, 2, 3, 8700],
]

/** Converts a chance to odds, less the bookmaker's margin. */
const toPrice = (chance: number) => Math.max(1.04, Math.round((0.94 / chance) * 20) / 20)

/** The outcomes of a match with their chances: `edge` is from -1 (away wins) to 1 (home wins). */
function listMarkets(sportId: number, [home, away]: [string, string], edge: number) {
  const homeWins = 0.5 + edge * 0.42
  const hasDraw = sportId === FOOTBALL || sportId === 70
  const draw = hasDraw ? 0.26 - Math.abs(edge) * 0.1 : 0
  const result: [string, number][] = [
    [home, homeWins * (1 - draw)],
    ...(hasDraw ? [['Draw', draw] satisfies [string, number]] : []),
    [away, (1 - homeWins) * (1 - draw)],
  ]
  const total = { [FOOTBALL]: 'goals 2.5', 67: 'points 178.5', 68: 'games 22.5', 70: 'goals 5.5' }[sportId]!
  const [unit, line] = total.split(' ') as [string, string]
  const totals: [string, number][] = [
    [`Over ${line}`, 0.5 + Math.abs(edge) * 0.12],
    [`Under ${line}`, 0.5 - Math.abs(edge) * 0.12],
  ]
  const both: [string, number][] = [
    ['Yes', 0.55 - Math.abs(edge) * 0.2],
    ['No', 0.45 + Math.abs(edge) * 0.2],
  ]
  return [
    { name: hasDraw ? 'Match result' : 'Winner', outcomes: result },
    { name: `Total ${unit}`, outcomes: totals },
    ...(sportId === FOOTBALL ? [{ name: 'Both teams to score', outcomes: both }] : []),
  ]
}

/** The matches from now on. Ids and odds never change: match 7001 has market 70010, whose first odd is 700100. */
export function createSportsbook(now: UnixSeconds = Math.floor(Date.now() / 1000)): Sportsbook {
  const markets: Market[] = []
  const odds: Odd[] = []
  const events = calendar.map(([league, home, away, inMinutes, score], index): Match => {
    const [, , sportId, catId, sides] = leagues.find(([id]) => id === league)!
    const id = 7001 + index
    const names: [string, string] = [sides[home]!, sides[away]!]
    const matchMarkets = listMarkets(sportId, names, (away - home) / sides.length + 0.05).map(
      ({ name, outcomes }, place) => {
        const marketId = id * 10 + place
        const outcomeOdds = outcomes.map(([outcome, chance], number) => ({
          id: marketId * 10 + number,
          name: outcome,
          price: toPrice(chance),
        }))
        odds.push(...outcomeOdds)
        return { id: marketId, name, oddIds: outcomeOdds.map(odd => odd.id) }
      },
    )
    markets.push(...matchMarkets)
    const start = now + inMinutes * MINUTE
    return {
      id,
      name: names.join(' vs '),
      // Matches to come start at whole quarters of an hour.
      startDate: score ? start : Math.ceil(start / (15 * MINUTE)) * 15 * MINUTE,
      sportId,
      catId,
      champId: league,
      competitorIds: [league * 100 + home, league * 100 + away],
      marketIds: matchMarkets.map(market => market.id),
      ...(score && { live: { minute: -inMinutes, score } }),
    }
  })

  /** The home side's win in each match to come, a fifth higher. */
  const betCards = events
    .filter(({ live }) => !live)
    .map(({ id }, index) => {
      const { id: selectionId, price } = odds.find(odd => odd.id === id * 100)!
      const boosted = Math.round(price * 1.2 * 20) / 20
      return { id: 500 + index, eventIds: [id], odds: [{ selectionId }], price, boostInfo: { price: boosted } }
    })
  return {
    sports,
    categories,
    champs: leagues.map(([id, name, sportId, catId]) => ({ id, name, sportId, catId })),
    competitors,
    events: events.sort((a, b) => a.startDate - b.startDate),
    markets,
    odds,
    betCards,
  }
}
