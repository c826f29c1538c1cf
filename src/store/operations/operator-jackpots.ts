import { read } from '@/store/operation'
import type {
  DetailedOperatorJackpotHistory,
  GetDetailedOperatorJackpotHistoryParams,
  OperatorJackpotInstance,
} from '@/store/records/operator-jackpots'

export const operatorJackpots = {
  // Both paths that end in a slash need it.
  GetAvailableOperatorJackpotInstancesByConfigIds: read('/operator-jackpots/config-ids/available/')
    .query<{ configIds: number[] }>()
    .answer<OperatorJackpotInstance[]>(),
  GetDetailedOperatorJackpotHistory: read('/operator-jackpots/{configId}/history/detailed')
    .query<GetDetailedOperatorJackpotHistoryParams>()
    .answer<DetailedOperatorJackpotHistory>(),
  GetAvailableOperatorJackpotInstances: read('/operator-jackpots/available').answer<unknown>(),
  GetDetailedOperatorJackpotInstanceById: read('/operator-jackpots/{id}/detailed/').answer<unknown>(),
}
