import type { ELanguage } from '@/store/enums'

export type PlayFenrookTournamentParams = {
  language: ELanguage
  /** Where the tournament page returns the player. */
  exitUrl: string
}

/** Without an address the launch has failed. */
export type TournamentLaunch = { url?: string }
