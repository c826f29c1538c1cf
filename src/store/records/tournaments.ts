import type { ETournamentRegistrationStatusFilter, ETournamentStatus, SortOrder } from '@/base/enums'
import type { GameV2 } from '@/store/operations/games'
import type { MediaReference, PagingDetails, Translation } from './common'

/** What multiplier and Fenrook tournaments share. */
export type GetTournamentsParams = {
  tournamentsStatuses?: ETournamentRegistrationStatusFilter[] | null
  order?: SortOrder
  resultsPerPage?: number
}

export type TournamentImages = { imageItems?: MediaReference[] }

export type InKindPrize = { translatableName?: Translation[] }

/** The prize in euro of the ranks from `firstRank` to `lastRank`. */
export type TournamentPrize = { firstRank: number; lastRank: number; prize?: number }

/** The tournament id travels as text. */
export type TournamentRequest = { tournamentId: string }

/** By tournament id. */
export type TournamentUserStatuses<Status> = { statuses?: Record<string, Status> }

export type TournamentUserStatus = { registrationStatus?: ETournamentStatus }

export type TournamentRankingEntry = {
  id: number
  position: number
  /** "..." marks a gap between rows. */
  username: string
  score?: number
  /** In euro. */
  prize?: number
  /** Multiplier tournaments only. */
  inKindPrize?: InKindPrize
  /** Multiplier tournaments only. */
  game?: GameV2
  /** Fenrook tournaments only. */
  nonMonetaryPrize?: string
}

export type TournamentRankingPage = { data?: TournamentRankingEntry[]; paging?: PagingDetails }

export type GetTournamentRankingParams = { pageSize?: number; pageNumber?: number }
