import { useNavigation } from '@react-navigation/native'
import { useIsMutating, useQueryClient } from '@tanstack/react-query'
import { usePostHogClient } from '@/core/analytics/usePostHogClient'
import { format } from '@/core/base/format'
import { useAppLanguage } from '@/core/base/useAppLanguage'
import { refreshMoney, refreshPromotions } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { getRefusalText } from '@/i18n/getRefusalText'
import { useTranslation } from '@/i18n/useTranslation'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import { getGetNotificationsV3QueryKey } from '@/store/api/notifications'
import { getStartWithdrawalV2MutationKey } from '@/store/api/withdrawals'
import type { StartWithdrawalRequest } from '@/store/records/withdrawals'
import type { WithdrawalMethod } from '../methods/findMethod'
import { useStartRefusal } from '../methods/withdrawalRefusals'
import { closeWithdrawalForms } from './closeWithdrawalForms'
import { useSendWithdrawal } from './useSendWithdrawal'

/** Starts a withdrawal, one at a time over all forms. What follows happens even if its form has closed. */
export function useStartWithdrawal(method?: WithdrawalMethod) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const navigation = useNavigation()
  const client = useQueryClient()
  const analytics = usePostHogClient()
  const refusal = useStartRefusal(method)
  const { mutateAsync, isError, error } = useSendWithdrawal()
  const starts = { mutationKey: getStartWithdrawalV2MutationKey() }
  const isStarting = useIsMutating(starts) > 0

  const { run, isRunning } = useWrite({
    ...refusal,
    guard: () => !client.isMutating(starts),
    async run(request: StartWithdrawalRequest) {
      try {
        await mutateAsync(request)
        return true
      } catch (failure) {
        // A form in front says by itself why the money stays.
        if (navigation.isFocused()) return false
        throw failure
      }
    },
    toastId: 'StartWithdrawalToast',
    success: (isStarted, { amount }) =>
      isStarted ? t('profile.withdraw.withdrawalSuccessMessage', { amount: format(amount, appLanguage) }) : undefined,
    refresh: () =>
      Promise.all([
        refreshMoney(client),
        refreshPromotions(client),
        client.invalidateQueries({ queryKey: getGetNotificationsV3QueryKey() }),
        client.invalidateQueries({ queryKey: getGetAuthenticatedStartupQueryKey() }),
      ]),
    onSuccess(isStarted) {
      if (!isStarted) return
      analytics?.capture('withdrawal_started')
      closeWithdrawalForms()
    },
  })

  return {
    startWithdrawal: run,
    isPending: isRunning || isStarting,
    errorMessage: isError ? getRefusalText(refusal.getReason(error), refusal.refusal) : undefined,
  }
}
