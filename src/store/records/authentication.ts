import type {
  EDeviceType,
  ELanguage,
  ELogoutMethod,
  ELoyaltyRank,
  EMaskedAddictionClassification,
  EPlatformType,
  EReasonNotAllowedToPlay,
  EReasonNotAllowedToReceivePromotions,
  EVerificationType,
} from '@/store/enums'
import type { UnixSeconds } from './common'

/** The player who is logged in, and what the player may do. */
export type AuthenticatedStartup = {
  userId?: number
  userName?: string
  displayName?: string
  fullName?: string
  email?: string
  /** In which the operator writes to the player. */
  language?: ELanguage
  /** The back end's id of the login session. */
  sid?: string
  startCurrentSession?: UnixSeconds
  lastLogoutTime?: UnixSeconds
  isTestUser?: boolean
  hasDeposited?: boolean
  playingBreakEndDate?: string | null
  selfExclusionExpiryDate?: string | null
  allowedGames?: AllowedToPlayStatus
  allowedSports?: AllowedToPlayStatus
  allowedToReceivePromotions?: AllowedToReceivePromotions
  apClassification?: EMaskedAddictionClassification
  isAllowedToReceiveMarketingCommunications?: boolean
  /** Verifications that wait for the player. */
  verificationAttentionRequired?: EVerificationType[]
  balance?: { loyaltyRank?: ELoyaltyRank }
}

export type AllowedToPlayStatus = {
  isAllowedToPlay?: boolean
  reasonsNotAllowedToPlay?: EReasonNotAllowedToPlay[]
}

export type AllowedToReceivePromotions = {
  isAllowed?: boolean
  /** The player sees promotions but cannot act on them. */
  isFrozen?: boolean
  reasonsFrozen?: string[]
  reasonsNotAllowed?: EReasonNotAllowedToReceivePromotions[]
  /** What lies behind the reason `NotAllowedToPlay`. */
  reasonsNotAllowedToPlay?: EReasonNotAllowedToPlay[]
}

export type KeepAliveRequest = {
  deviceId: string
  platformType: EPlatformType
  deviceType?: EDeviceType
  sid: string | null
}

export type LogoutRequest = { logoutMethod: ELogoutMethod; clientId: string }
