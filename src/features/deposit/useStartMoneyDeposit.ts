import { useQueryClient } from '@tanstack/react-query'
import { usePostHogClient } from '@/core/analytics/usePostHogClient'
import { GENERIC_ERROR_TOAST_ID } from '@/core/base/constants'
import { useAction } from '@/core/base/useAction'
import { navigationRef } from '@/core/links/navigationRef'
import { openExternal } from '@/core/links/openExternal'
import { useBonusStore } from '@/core/preferences/useBonusStore'
import { useOneClickDepositStore } from '@/core/preferences/useOneClickDepositStore'
import { useAuthStore } from '@/core/session/useAuthStore'
import { useToasts } from '@/design-system/toasts/useToasts'
import { translate } from '@/i18n/useTranslation'
import { useStartMoneyDeposit as useStartMoneyDepositRequest } from '@/store/api/deposits'
import type { StartMoneyDepositResult } from '@/store/records/deposits'
import { refreshAfterDeposit } from './refreshAfterDeposit'

/** Goes where the player pays, or to what became of the deposit. */
async function goOn({ redirectionType, forwardUrl, formParameters = {}, onlineDepositId }: StartMoneyDepositResult) {
  if (!forwardUrl)
    return navigationRef.navigate(
      'DepositStatus',
      onlineDepositId ? { depositId: onlineDepositId } : { depositSuccess: true },
    )
  if (redirectionType === 'FormRedirect')
    return navigationRef.navigate('DepositFormRedirect', { forwardUrl, formParameters })
  if (await openExternal(forwardUrl, 'payment')) return
  const description = translate('common.somethingWentWrongErrorMessage')
  useToasts.getState().show({ description }, { type: 'error', id: GENERIC_ERROR_TOAST_ID })
}

/** Starts a deposit, one at a time. What follows happens even if its form has closed: money may be on its way. */
export function useStartMoneyDeposit() {
  const client = useQueryClient()
  const analytics = usePostHogClient()
  const { mutateAsync, isError, error } = useStartMoneyDepositRequest()

  const { run, isRunning } = useAction({
    run: mutateAsync,
    async onSuccess(result, { data }) {
      // The session may have ended meanwhile; the next player has no part in this.
      if (!useAuthStore.getState().auth.isLoggedIn) return
      analytics?.capture('deposit_started', { redirection_type: result.redirectionType ?? '' })
      refreshAfterDeposit(client)
      useBonusStore.getState().setSelectedDepositBonusId()
      if (result.forwardUrl && data.saveCardDetails) useOneClickDepositStore.getState().setIsEnabled(true)
      await goOn(result)
    },
    // The form shows the refusal.
    onError() {},
  })
  return { mutate: run, isPending: isRunning, isError, error }
}
