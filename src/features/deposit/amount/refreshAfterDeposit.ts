import type { QueryClient } from '@tanstack/react-query'
import { getGetClaimableDepositBonusesQueryKey } from '@/store/api/bonuses'
import { getGetActiveDepositLimitsQueryKey } from '@/store/api/deposit-limits'
import { getGetDepositMoneyQueryKey, getGetLastDepositInfoQueryKey } from '@/store/api/deposits'
import { getGetWithdrawalInfoV2QueryKey } from '@/store/api/withdrawals'

export function refreshAfterDeposit(client: QueryClient) {
  // Even for the moment until they are read again, these would mislead.
  const outdated = [
    getGetLastDepositInfoQueryKey(),
    getGetActiveDepositLimitsQueryKey(),
    getGetClaimableDepositBonusesQueryKey(),
  ]
  for (const queryKey of outdated) client.removeQueries({ queryKey, type: 'inactive' })
  for (const queryKey of [...outdated, getGetWithdrawalInfoV2QueryKey(), getGetDepositMoneyQueryKey()])
    void client.invalidateQueries({ queryKey })
}
