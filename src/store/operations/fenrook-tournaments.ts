import type { EAllowedActionStatus, ETournamentAdditionalRequirement, TicketPolicy } from '@/base/enums'
import { read } from '@/store/operation'
import type { Translation, UnixSeconds } from '@/store/records/common'
import type {
  GetTournamentsParams,
  TournamentImages,
  TournamentPrize,
  TournamentRankingEntry,
  TournamentUserStatus,
  TournamentUserStatuses,
} from '@/store/records/tournaments'

/** Amounts in euro. Told from a multiplier tournament by its field `buyInPrice`. */
export type FenrookTournamentV2 = {
  id: number
  name: string
  nameTranslations?: Translation[]
  start: UnixSeconds
  end: UnixSeconds
  images?: TournamentImages
  bannerImages?: TournamentImages
  prizes?: (TournamentPrize | null)[]
  totalNumberOfPlayers?: number
  prizePool?: {
    monetaryPrizePool?: number
    /** How many there are of each prize, by its name. */
    nonMonetaryPrizePool?: Record<string, number>
  }
  /** 0 or less with a ticket policy means that a ticket alone pays; the same for `rebuyPrice`. */
  buyInPrice: number
  rebuyPrice?: number
  maxRebuys?: number
  ticketRequirement?: {
    buyInTicketPolicy?: TicketPolicy
    reBuyTicketPolicy?: TicketPolicy
    ticketDescription?: Translation[]
  } | null
  additionalRequirement?: ETournamentAdditionalRequirement
  /** Serves when `additionalRequirement` is "Unknown". */
  additionalRequirementOther?: string
  gameName?: string
}

export type FenrookTournamentUserStatus = TournamentUserStatus & {
  allowedActionStatus?: EAllowedActionStatus
  numberOfTicketsLeft?: number
  reBuysLeft?: number
  /** The player's own rows of the leaderboard. */
  rankEntries?: TournamentRankingEntry[]
}

export const fenrookTournaments = {
  GetFenrookTournamentsV2: read('/v2/tournaments/fenrook')
    .query<GetTournamentsParams>()
    .answer<{ tournaments?: FenrookTournamentV2[] }>(),
  GetFenrookTournamentV2: read('/v2/tournaments/fenrook/{tournamentId}').answer<FenrookTournamentV2>(),
  GetFenrookTournamentUserStatusesV2: read('/v2/tournaments/fenrook/userstatuses')
    .query<{ ids: number[] }>()
    .answer<TournamentUserStatuses<FenrookTournamentUserStatus>>(),
}
