import type { EOperatorJackpotType, ESortOrder } from '@/base/enums'
import { read } from '@/store/operation'
import type { Translation, UnixSeconds } from '@/store/records/common'

export type OperatorJackpotInstance = {
  id: number
  /** The jackpot of which this is one run; pages and the history name it. */
  configId: number
  type: EOperatorJackpotType
  /** The amount now in euro. */
  value: number
  startTimestamp?: UnixSeconds
  /** "mustDrop": the amount at which it drops; "timeDrop": the time, in Unix seconds. */
  targetV2?: number
  translatableName?: Translation[]
}

export type OperatorJackpotHistoryEntry = {
  id: number
  winner?: { displayName?: string; userInfo?: { isMale?: boolean; province?: string } }
  /** The amount won in euro. */
  value: number
  finishTimestamp?: UnixSeconds
}

export type DetailedOperatorJackpotHistory = { detailedOperatorJackpotInstances: OperatorJackpotHistoryEntry[] }

export type GetDetailedOperatorJackpotHistoryParams = { winTimestampOrder?: ESortOrder; pageSize?: number }

export const operatorJackpots = {
  // Both paths that end in a slash need it.
  GetAvailableOperatorJackpotInstancesByConfigIds: read('/operator-jackpots/config-ids/available/')
    .query<{ configIds: number[] }>()
    .list<OperatorJackpotInstance>(),
  GetDetailedOperatorJackpotHistory: read('/operator-jackpots/{configId}/history/detailed')
    .query<GetDetailedOperatorJackpotHistoryParams>()
    .answer<DetailedOperatorJackpotHistory>(),
  GetAvailableOperatorJackpotInstances: read('/operator-jackpots/available').answer<unknown>(),
  GetDetailedOperatorJackpotInstanceById: read('/operator-jackpots/{id}/detailed/').answer<unknown>(),
}
