import type { EContentType, ELoyaltyRank } from '@/base/enums'
import { read, write } from '@/store/operation'
import type { Translation, UnixSeconds } from '@/store/records/common'
import type {
  GetTournamentsParams,
  InKindPrize,
  TournamentImages,
  TournamentPrize,
  TournamentRequest,
  TournamentUserStatus,
  TournamentUserStatuses,
} from '@/store/records/tournaments'
import type { GameV2 } from './games'

/** Amounts in euro. Told from a Fenrook tournament by its field `minimumBet`. */
export type MultiplierTournamentV2 = {
  id: number
  name: string
  nameTranslations?: Translation[]
  start: UnixSeconds
  end: UnixSeconds
  images?: TournamentImages
  bannerImages?: TournamentImages
  /** The games or bets that count. */
  contentFilter?: {
    id: number
    contentType?: EContentType
    minimumOdds?: number
    termsAndConditionsLink?: string
  }
  prizePool?: number
  inKindPrizes?: InKindPrize[]
  prizes?: (TournamentPrize | null)[]
  topPlayers?: { username: string; score?: number; prize?: number; inKindPrize?: InKindPrize }[]
  totalNumberOfPlayers?: number
  withdrawableCredits?: number
  bonusCredits?: number
  minimumBet: number
  settings?: { numberOfMultipliers?: number; minimumMultiplier?: number }
  multiplierTournamentLoyaltySettings?: { minimumLoyaltyRank?: ELoyaltyRank }
  tournamentHighlights?: {
    mostPlayedGame?: GameV2
    mostPlayedGameAmount?: number
    biggestMultiplierGame?: GameV2
    biggestMultiplierValue?: number
  }
}

export type MultiplierTournamentUserStatus = TournamentUserStatus & {
  /** Without `isEligible` the player is eligible. */
  eligibility?: { isEligible?: boolean; reasons?: string[] }
  myRank?: number
  totalNumberOfPlayers?: number
}

export const multiplierTournaments = {
  GetMultiplierTournamentsV2: read('/v2/tournaments/multiplier')
    .query<GetTournamentsParams>()
    .answer<{ tournaments?: MultiplierTournamentV2[] }>(),
  GetMultiplierTournamentV2: read('/v2/tournaments/multiplier/{tournamentId}').answer<MultiplierTournamentV2>(),
  GetMultiplierTournamentUserStatusesV2: read('/v2/tournaments/multiplier/userstatuses')
    .query<{ ids: number[] }>()
    .answer<TournamentUserStatuses<MultiplierTournamentUserStatus>>(),
  RegisterForMultiplierTournament: write('POST', '/v2/tournaments/multiplier/register').body<TournamentRequest>(),
  CancelRegistrationForMultiplierTournament: write(
    'POST',
    '/v2/tournaments/multiplier/cancel',
  ).body<TournamentRequest>(),
}
