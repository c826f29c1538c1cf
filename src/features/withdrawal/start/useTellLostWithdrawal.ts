import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import { format } from '@/base/format/format'
import { refreshMoney } from '@/core/reading/refreshes'
import { useIsInFront } from '@/core/screens/useIsInFront'
import { showPlayerToast } from '@/core/session/showPlayerToast'
import { isWriteRunning, useRunningWrite } from '@/core/writing/runningWrites'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { rememberLogin } from '@/login/loginEnd'
import type { StartWithdrawalRequest } from '@/store/operations/withdrawals'
import { sentWithdrawals, START_WITHDRAWAL_TOAST_ID, useWithdrawalLookUp, WITHDRAWAL } from './useStartWithdrawal'

const findSent = () => sentWithdrawals.find({} as StartWithdrawalRequest)[0]

/**
 * Tells players who come to see what became of a withdrawal that it was made after all. Left unsaid, the next one, hours
 * later, would be taken for its repetition and not be sent.
 */
export function useTellLostWithdrawal() {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const client = useQueryClient()
  const { find } = useWithdrawalLookUp()
  const isInFront = useIsInFront()
  const isSending = !!useRunningWrite(WITHDRAWAL)

  const tell = useEffectEvent(async () => {
    const isSameLogin = rememberLogin()
    const sent = findSent()
    if (!sent || !(await find(sent.input, sent.before)) || !isSameLogin()) return
    // A withdrawal that has begun meanwhile looks for the last one itself.
    if (isWriteRunning(WITHDRAWAL) || findSent()?.before.at !== sent.before.at) return
    sentWithdrawals.remove(sent)
    void refreshMoney(client)
    const description = t('profile.withdraw.withdrawalSuccessMessage', {
      amount: format(sent.input.amount, appLanguage),
    })
    showPlayerToast({ id: START_WITHDRAWAL_TOAST_ID, description, type: 'success' })
  })
  useEffect(() => {
    if (isInFront && !isSending) tell().catch(() => undefined)
  }, [isInFront, isSending])
}
