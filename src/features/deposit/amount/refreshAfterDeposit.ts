import type { QueryClient } from '@tanstack/react-query'
import { refreshLimits, refreshMoney } from '@/core/reading/refreshes'
import { getGetClaimableDepositBonusesQueryKey } from '@/store/api/bonuses'
import { getGetActiveDepositLimitsQueryKey } from '@/store/api/deposit-limits'
import { getGetLastDepositInfoQueryKey } from '@/store/api/deposits'

export function refreshAfterDeposit(client: QueryClient) {
  // Even for the moment until they are read again, these would mislead.
  const outdated = [
    getGetLastDepositInfoQueryKey(),
    getGetActiveDepositLimitsQueryKey(),
    getGetClaimableDepositBonusesQueryKey(),
  ]
  for (const queryKey of outdated) client.removeQueries({ queryKey, type: 'inactive' })
  return Promise.all([
    client.invalidateQueries({ queryKey: getGetClaimableDepositBonusesQueryKey() }),
    refreshMoney(client),
    refreshLimits(client),
  ])
}
