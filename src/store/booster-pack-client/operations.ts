import { paged, read, write } from '@/store/operation'
import type { EBoosterPackStatus, ESortOrder } from './enums'
import type { BoosterPackEntry, BoosterPackMissionList, BoosterPackPage, BoosterPackServiceId } from './records'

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
