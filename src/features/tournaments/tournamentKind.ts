import type { FenrookTournamentV2 } from '@/store/operations/fenrook-tournaments'
import type { MultiplierTournamentV2 } from '@/store/operations/multiplier-tournaments'

export type Tournament = FenrookTournamentV2 | MultiplierTournamentV2

// Records don't name their kind; each has a field that the other never has.
export const isFenrookTournament = (tournament?: Tournament): tournament is FenrookTournamentV2 =>
  !!tournament && 'buyInPrice' in tournament

export const isMultiplierTournament = (tournament?: Tournament): tournament is MultiplierTournamentV2 =>
  !!tournament && 'minimumBet' in tournament

export const getTournamentType = (tournament: Tournament) =>
  isFenrookTournament(tournament) ? ('Fenrook' as const) : ('Multiplier' as const)

/** The kinds of cells in a list of tournaments: a cell is only used again for its own kind. */
export enum ItemType {
  FenrookTournament,
  MultiplierTournament,
  MultiplierSportTournament,
  ContentLoader,
}

export function getItemType(tournament?: Tournament) {
  if (!tournament) return ItemType.ContentLoader
  if (isFenrookTournament(tournament)) return ItemType.FenrookTournament
  return tournament.contentFilter?.contentType === 'Sports'
    ? ItemType.MultiplierSportTournament
    : ItemType.MultiplierTournament
}
