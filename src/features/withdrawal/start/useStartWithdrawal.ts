import { type QueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { format } from '@/base/format/format'
import { waitAtMost } from '@/base/time/waitAtMost'
import { BOOKING_MS, isNewer, type Past, useTransactions } from '@/common/payments/useTransactions'
import { usePostHogClient } from '@/core/analytics/usePostHogClient'
import { refreshMoney, refreshPromotions } from '@/core/reading/refreshes'
import { useLicence } from '@/core/settings/useLicence'
import { rememberPayment } from '@/core/writing/sentWrites'
import { useWrite } from '@/core/writing/useWrite'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import { getGetNotificationsV3QueryKey } from '@/store/api/notifications'
import { useGetPendingWithdrawalsHook, useStartWithdrawalV2Hook } from '@/store/api/withdrawals'
import { getReason } from '@/store/helpers/getReason'
import type { PendingWithdrawal, StartWithdrawalRequest } from '@/store/operations/withdrawals'
import { isOutage } from '@/store/outage'
import type { WithdrawalMethod } from '../methods/findMethod'
import { getWithdrawalKey, PENDING_PARAMS } from '../methods/useGetPendingWithdrawals'
import { useStartRefusal } from '../methods/withdrawalRefusals'
import { closeWithdrawalForms } from './closeWithdrawalForms'

/** What starts a withdrawal, on whatever form. */
export const WITHDRAWAL = ['withdrawal'] as const

export const START_WITHDRAWAL_TOAST_ID = 'StartWithdrawalToast'

/** What had been booked, and what was pending if that could be read. */
type Before = Past & { pending?: string[] }

export const sentWithdrawals = rememberPayment<StartWithdrawalRequest, Before>('withdrawal')

/** Without an answer by then, only the history can tell what became of a withdrawal. */
const PATIENCE_MS = 4000

/** Whoever cancels a withdrawal knows what became of it. */
export const forgetWithdrawal = (amount: number) =>
  sentWithdrawals
    .find({ amount } as StartWithdrawalRequest)
    .filter(({ input }) => input.amount === amount)
    .forEach(sentWithdrawals.remove)

const refreshAfterWithdrawal = (client: QueryClient) =>
  Promise.all([
    refreshMoney(client),
    refreshPromotions(client),
    client.invalidateQueries({ queryKey: getGetNotificationsV3QueryKey() }),
    client.invalidateQueries({ queryKey: getGetAuthenticatedStartupQueryKey() }),
  ])

/** Finds out whether a withdrawal was made, by what is pending and what has been booked. */
export function useWithdrawalLookUp() {
  const { canCancelWithdrawals } = useLicence()
  const withdrawals = useTransactions('Withdrawal')
  const readPage = useGetPendingWithdrawalsHook()
  const readPending = async () => (await readPage(PENDING_PARAMS)).data ?? []
  const readKeys = async () => (await readPending()).map(getWithdrawalKey)
  return {
    sentPayments: sentWithdrawals,
    isHarmlessTwice: canCancelWithdrawals,
    isBookedLate: true,
    async before(): Promise<Before> {
      const reading = waitAtMost(
        PATIENCE_MS,
        readKeys().catch(() => undefined),
      )
      return { ...(await withdrawals.readPast()), pending: await reading }
    },
    async find({ amount }: StartWithdrawalRequest, past: Before) {
      const [pending, booked] = await Promise.allSettled([
        readPending(),
        withdrawals.read(past.at, past.at + BOOKING_MS),
      ])
      const isNew = (entry: PendingWithdrawal) =>
        past.pending
          ? !past.pending.includes(getWithdrawalKey(entry))
          : isNewer({ id: entry.withdrawalId, timestamp: entry.timestamp }, { at: past.at })
      if (pending.status === 'fulfilled' && pending.value.some(entry => entry.amount === amount && isNew(entry)))
        return {}
      // What isn't pending any more may have been paid out.
      if (booked.status === 'rejected') throw booked.reason
      if (booked.value.some(entry => entry.balance === -amount && isNewer(entry, past))) return {}
      // What is pending may be booked only later.
      if (pending.status === 'rejected' && isOutage(pending.reason)) throw pending.reason
      return false
    },
  }
}

export type WithdrawalRefusal = { text: string; reason?: string }

/**
 * Starts a withdrawal, only one at a time across all forms, once the guard agrees. An open form itself shows why a
 * withdrawal failed.
 */
export function useStartWithdrawal(method?: WithdrawalMethod, guard?: () => Promise<boolean>) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const analytics = usePostHogClient()
  const lookUp = useWithdrawalLookUp()
  const send = useStartWithdrawalV2Hook()
  const [refusal, setRefusal] = useState<WithdrawalRefusal>()

  const { run, isRunning } = useWrite({
    ...useStartRefusal(method),
    changes: WITHDRAWAL,
    isPayment: true,
    guard,
    run(request: StartWithdrawalRequest) {
      setRefusal(undefined)
      return send(request)
    },
    lookUp,
    toastId: START_WITHDRAWAL_TOAST_ID,
    success: (_, { amount }) => t('profile.withdraw.withdrawalSuccessMessage', { amount: format(amount, appLanguage) }),
    showRefusal: (text, error) => setRefusal({ text, reason: getReason(error) }),
    refresh: refreshAfterWithdrawal,
    onSuccess() {
      analytics?.capture('withdrawal_started')
      closeWithdrawalForms()
    },
  })
  return { startWithdrawal: run, isPending: isRunning, refusal }
}
