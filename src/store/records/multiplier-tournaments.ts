import type { EContentType, ELoyaltyRank } from '@/store/enums'
import type { Translation, UnixSeconds } from './common'
import type { GameV2 } from './games'
import type { InKindPrize, TournamentImages, TournamentPrize, TournamentUserStatus } from './tournaments'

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
