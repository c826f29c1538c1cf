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
} from '@/base/enums'
import { postRead, read, write } from '@/store/operation'
import type { UnixSeconds } from '@/store/records/common'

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

export const authentication = {
  GetAuthenticatedStartup: read('/authentication/startup').answer<AuthenticatedStartup>(),
  GetHasRecentBettingActivity: read('/authentication/recentbettingactivity').answer<unknown>(),
  KeepAlive: postRead('/authentication/keepalive').body<KeepAliveRequest>().answer<unknown>(),
  Logout: write('POST', '/authentication/logout').body<LogoutRequest>(),
  InitiateInteraction: write('POST', '/authentication/initiateinteraction'),
  ForgotPassword: write('POST', '/authentication/forgot-password').body<object>(),
  ResetPassword: write('POST', '/authentication/reset-password').body<object>(),
}
