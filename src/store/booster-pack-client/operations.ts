import type { EContentType, ELoyaltyRank } from '@/base/enums'
import { paged, read, write } from '@/store/operation'
import type { PagingDetails, Translation, UnixSeconds } from '@/store/records/common'
import type {
  EBoosterPackMissionRenderMode,
  EBoosterPackMissionRewardIcon,
  EBoosterPackMissionStatus,
  EBoosterPackRenderMode,
  EBoosterPackStatus,
  ECriteriaProgressionStatus,
  EMissionCritieriaType,
  EMissionRewardType,
  ESortOrder,
} from './enums'

/** Sent back exactly as received. */
export type BoosterPackServiceId = string | number

/** Pictures and animation files; an item with the extension "riv" is an animation. */
export type BoosterPackMedia = {
  imageItems?: { extension?: string; imageSourcePath?: string }[]
}

export type BoosterPackPage = {
  boosterPacks?: BoosterPackEntry[]
  pagingDetails?: PagingDetails
}

export type BoosterPackEntry = {
  id: BoosterPackServiceId
  nameTranslations?: Translation[]
  claimDate?: UnixSeconds
  expirationDate?: UnixSeconds
  renderMode?: EBoosterPackRenderMode | (string & {})
  riveAnimation?: BoosterPackMedia
  /** The pack was opened before. */
  claimed?: boolean
  /** The cards won; the first one is the prize. */
  cards?: BoosterPackCard[]
  /** Every card that the pack can give; the prize's place in it steers the animation. */
  cardPool?: BoosterPackCard[]
  redirectUrl?: string
}

export type BoosterPackCard = {
  id: BoosterPackServiceId
  nameTranslations?: Translation[]
  redirectUrl?: string
}

export type BoosterPackMissionList = {
  boosterPackMissions?: DeliveredMission[]
  lastUpdated?: UnixSeconds
}

type MissionLists = 'tierCompletionRatio' | 'missionCriteria'
/** A mission as it arrives; the accessor of the list fills in empty lists. */
export type DeliveredMission = Omit<BoosterPackMissionEntry, MissionLists> &
  Partial<Pick<BoosterPackMissionEntry, MissionLists>>

export type BoosterPackMissionEntry = {
  id: BoosterPackServiceId
  /** The player's state in the mission; absent until there is one. */
  userStateId?: BoosterPackServiceId
  status?: EBoosterPackMissionStatus | (string & {})
  renderMode?: EBoosterPackMissionRenderMode | (string & {})
  enrolled?: boolean
  /** The player takes part without joining. */
  autoEnroll?: boolean
  allowedToClaim?: boolean
  /** The reward is paid without a claim. */
  autoClaimReward?: boolean
  rank?: ELoyaltyRank
  startDate?: UnixSeconds
  endDate?: UnixSeconds
  nameTranslations?: Translation[]
  extendedDescriptionTranslations?: Translation[]
  missionOverviewImage?: BoosterPackMedia
  riveAnimation?: BoosterPackMedia
  /** The completion of each reward tier, from 0 to 1. */
  tierCompletionRatio: { tier: number; ratio: number }[]
  rewardBadge?: { rewardLabel?: Translation[]; rewardIcon?: EBoosterPackMissionRewardIcon }
  rewardType?: EMissionRewardType
  /** One entry per reward tier. */
  missionRewards?: unknown[]
  missionCriteria: MissionCriterion[]
}

export type MissionCriterion = {
  /** Identifies the criterion within its mission. */
  ordinal: number
  status?: ECriteriaProgressionStatus | (string & {})
  criteriaType?: EMissionCritieriaType | (string & {})
  /** Tiers completed so far. */
  criteriaTier?: number
  /** The cumulative target of each tier, lowest first; numbers, mostly written as text. */
  targetValues?: (string | number)[]
  currentValue?: string | number
  enrolled?: boolean
  allowedToClaim?: boolean
  claimed?: boolean
  isBlocked?: boolean
  loyaltyRank?: ELoyaltyRank
  /** The shop item to buy. */
  loyaltyShopItemId?: number
  contentFilterId?: number
  contentFilter?: { contentType?: EContentType }
  /** The packs awarded per tier. */
  boosterPackIds?: (BoosterPackServiceId | null)[]
  minimumMultiplier?: number
  minimalBetAmount?: number
  /** Absent or 0: the mission's own window holds. */
  startDate?: UnixSeconds
  endDate?: UnixSeconds
}

/** The service calls the player's state in a mission by two names, as its operations expect them. */
export const boosterPackService = {
  GetBoosterPackSummary: read('/booster-pack/summary').answer<unknown>(),
  GetPlayerMetadata: read('/booster-pack/player-metadata').answer<unknown>(),
  GetBoosterPack: paged('/booster-pack/', 'pageNumber')
    .query<{
      boosterPackStatus?: EBoosterPackStatus
      claimDateSortOrder?: ESortOrder
      pageSize?: number
      pageNumber?: number
    }>()
    .answer<BoosterPackPage>(),
  ClaimBoosterPack: write('POST', '/booster-pack/')
    .body<{ boosterPackId: BoosterPackServiceId }>()
    .answer<BoosterPackEntry | ''>(),
  GetBoosterPackMission: read('/booster-pack/missions')
    .query<{ pageSize?: number; pageNumber?: number }>()
    .answer<BoosterPackMissionList>(),
  ClaimBoosterPackMission: write('POST', '/booster-pack/missions')
    .body<{ boosterPackMissionUserStateId: BoosterPackServiceId }>()
    .answer<BoosterPackEntry | ''>(),
  CancelBoosterPackMission: write('POST', '/booster-pack/missions/cancel').body<{
    boosterPackMissionInstanceId: BoosterPackServiceId
    boosterPackMissionUserStateId: BoosterPackServiceId
  }>(),
  EnrollBoosterPackMissionInstance: write('POST', '/booster-pack/missions/enroll').body<{
    boosterPackMissionInstanceId: BoosterPackServiceId
    boosterPackMissionInstanceUserStateId?: BoosterPackServiceId
  }>(),
  EnrollCriteriaProgression: write('POST', '/booster-pack/missions/criteria-progressions/enroll').body<{
    boosterPackMissionInstanceId: BoosterPackServiceId
    boosterPackMissionInstanceUserStateId?: BoosterPackServiceId
    ordinal: number
  }>(),
  ClaimCriteriaProgression: write('POST', '/booster-pack/missions/criteria-progressions/claim')
    .body<{ boosterPackMissionUserStateId: BoosterPackServiceId; ordinal: number }>()
    .answer<BoosterPackEntry | ''>(),
  ClaimCriteriaGroupProgression: write('POST', '/booster-pack/missions/criteria-group-progressions/claim')
    .body<object>()
    .answer<unknown>(),
}
