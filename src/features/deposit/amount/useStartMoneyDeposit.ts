import { useIsMutating, useQueryClient } from '@tanstack/react-query'
import { useRef } from 'react'
import { usePostHogClient } from '@/core/analytics/usePostHogClient'
import { useAction } from '@/core/base/useAction'
import { useBonusStore } from '@/core/preferences/useBonusStore'
import { useOneClickDepositStore } from '@/core/preferences/useOneClickDepositStore'
import { refreshMoney } from '@/core/reading/refreshes'
import { useIdentityStore } from '@/core/session/identity'
import { useAuthStore } from '@/core/session/useAuthStore'
import {
  getStartMoneyDepositMutationKey,
  useStartMoneyDeposit as useStartMoneyDepositRequest,
} from '@/store/api/deposits'
import { getRefusalReason } from '../methods/depositRefusals'
import { refreshAfterDeposit } from './refreshAfterDeposit'
import { useOpenPayment } from './useOpenPayment'

const getPlayer = () => (useAuthStore.getState().auth.isLoggedIn ? useIdentityStore.getState().user?.sub : null)

/** Starts a deposit, one at a time. What follows happens even if its form has closed: money may be on its way. */
export function useStartMoneyDeposit() {
  const client = useQueryClient()
  const analytics = usePostHogClient()
  const openPayment = useOpenPayment()
  const player = useRef<string | null>(undefined)
  const { mutateAsync, isError, error } = useStartMoneyDepositRequest()
  // Other forms may stand below this one, or above it.
  const starts = { mutationKey: getStartMoneyDepositMutationKey() }
  const isStarting = useIsMutating(starts) > 0

  const { run, isRunning } = useAction({
    guard: () => !client.isMutating(starts),
    run(variables: Parameters<typeof mutateAsync>[0]) {
      player.current = getPlayer()
      return mutateAsync(variables)
    },
    async onSuccess(result, { data }) {
      // Whoever has logged in meanwhile has no part in this.
      if (player.current !== getPlayer()) return
      analytics?.capture('deposit_started', { redirection_type: result.redirectionType ?? '' })
      refreshAfterDeposit(client)
      useBonusStore.getState().setSelectedDepositBonusId()
      if (result.forwardUrl && data.saveCardDetails) useOneClickDepositStore.getState().setIsEnabled(true)
      await openPayment(result)
    },
    onError(failure) {
      // The form shows a refusal. Without a reason nobody knows whether the deposit has been made all the same.
      if (!getRefusalReason(failure)) void refreshMoney(client)
    },
  })
  return { mutate: run, isPending: isRunning || isStarting, isError, error }
}
