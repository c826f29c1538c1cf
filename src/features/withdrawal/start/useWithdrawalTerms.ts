import type { InvalidateOptions, QueryClient } from '@tanstack/react-query'
import { refreshMoney, refreshVerifications } from '@/core/reading/refreshes'
import { useFreshTerms } from '@/core/reading/useFreshTerms'
import { getGetPromotionsCancelledOnWithdrawalQueryKey } from '@/store/api/promotions'
import type { WithdrawalMethod } from '../methods/findMethod'

const refreshTerms = (client: QueryClient, options?: InvalidateOptions) =>
  Promise.all([
    refreshMoney(client, options),
    // The accounts and cards that the money can go to.
    refreshVerifications(client, options),
    client.invalidateQueries({ queryKey: getGetPromotionsCancelledOnWithdrawalQueryKey() }, options),
  ])

/** Whether a withdrawal may start as the player sees it: for this fee, and with what else stands on the screen. */
export const useWithdrawalTerms = (method: WithdrawalMethod | undefined, shown: unknown) =>
  useFreshTerms([method?.fee, shown], refreshTerms)
