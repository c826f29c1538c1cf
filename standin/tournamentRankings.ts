import type { FenrookTournamentV2 } from '@/store/operations/fenrook-tournaments'
import type { MultiplierTournamentV2 } from '@/store/operations/multiplier-tournaments'
import type { TournamentRankingEntry } from '@/store/records/tournaments'
import { type CatalogueGame, publish } from './games'
import { createRandom } from './pictures/seeded'
import type { Player } from './players'
import { TICKET_WINNERS, WEEKEND_TICKET } from './tournaments'

type Tournament = MultiplierTournamentV2 | FenrookTournamentV2

const names =
  'Mila Finn Noor Bram Tess Jonas Aya Luuk Elif Sven Rosa Milan Inez Daan Fleur Omar Jade Pim Lena Hugo'.split(' ')
/** Where the player's entries stand, the best first. */
const ownPositions = [2, 31, 74, 112]
/** A row that stands for players who are left out. */
const GAP_POSITION = 140

/** The leaderboard, best first, with the player's rows in it. */
export function getRanking(tournament: Tournament, player?: Player, ownRows = 0, games: CatalogueGame[] = []) {
  const random = createRandom(tournament.name)
  const own = ownPositions.slice(0, ownRows)
  const isMultiplier = 'minimumBet' in tournament
  let score = random(800, 1600)

  return Array.from({ length: tournament.totalNumberOfPlayers ?? 0 }, (_, index): TournamentRankingEntry => {
    const position = index + 1
    const someone = `${names[Math.floor(random(0, names.length))]}${100 + index}`
    const game = games[Math.floor(random(0, games.length))]
    const inKindPrize = isMultiplier ? tournament.inKindPrizes?.[index] : undefined
    score *= random(0.96, 0.995)
    const tier = tournament.prizes?.find(each => each && each.firstRank <= position && position <= each.lastRank)
    return {
      id: tournament.id * 1000 + position,
      position,
      username: own.includes(position) ? player!.profile.username! : position === GAP_POSITION ? '...' : someone,
      score: Math.round(score * 100) / 100,
      prize: tier?.prize ?? 0,
      ...(inKindPrize && { inKindPrize }),
      ...(isMultiplier && game && { game: publish(game) }),
      ...(!isMultiplier && position <= TICKET_WINNERS && { nonMonetaryPrize: WEEKEND_TICKET }),
    }
  })
}

export const getOwnRows = (tournament: Tournament, player: Player, ownRows: number) =>
  getRanking(tournament, player, ownRows).filter(({ username }) => username === player.profile.username)
