import { useEffect, useEffectEvent } from 'react'
import { AppState } from 'react-native'
import { getNow } from '@/base/time/clock'
import { wait } from '@/base/time/wait'
import { navigationRef } from '@/core/links/navigationRef'
import { askForTurn } from '@/core/prompts/usePrompt'
import { isWriteRunning } from '@/core/writing/runningWrites'
import { hideToasts } from '@/design-system/toasts/useToasts'
import { useAuthStore } from '@/login/useAuthStore'
import { forgetPayment, listPayments, markAsTold, type Payment, updateOpenPayment } from './payments'
import { useBookedPayments } from './useBookedPayments'
import { useReadDepositState } from './useReadDepositState'

/** What starts a deposit, on whatever form. */
export const DEPOSIT = ['deposit'] as const

export const START_DEPOSIT_TOAST_ID = 'StartDepositToast'

/** Most payments count within seconds. A bank that lets the player wait is asked less and less often. */
const PAUSES_MS = [0, 2000, 5000, 10_000, 20_000, 40_000, ...Array<number>(9).fill(60_000)]
/** So many looks are for all payments, the others only for young ones. */
const QUICK_LOOKS = 3
const YOUTH_MS = 30 * 60_000
/** Whoever has left a page without paying knows that it failed. Only right after it this may be news. */
const LEAVING_MS = 15_000

const isUntold = ({ startedAt }: Pick<Payment, 'startedAt'>) =>
  listPayments().some(payment => payment.startedAt === startedAt && payment.state !== 'told')

const isYoung = ({ startedAt }: Payment) => Date.now() - startedAt < YOUTH_MS

function show(payment: Payment, foundAt: number) {
  // Meanwhile the player may have heard it elsewhere.
  if (!isUntold(payment)) return
  // Or of another payment, whose entry in the history this one was found by. The screen that told it asks anew at its end.
  if (payment.state === 'sent' && listPayments().some(({ toldAt = 0 }) => toldAt > foundAt)) return
  const { depositId, amount } = payment
  if (!depositId) markAsTold(payment)
  hideToasts(({ id }) => id === START_DEPOSIT_TOAST_ID)
  navigationRef.navigate('DepositStatus', depositId ? { depositId } : { depositId: '', depositSuccess: true, amount })
}

/** The newest call takes the place of the one before, as it looks for the same payments. */
const newest: { call?: object } = {}
/** The deposit whose page the player has left last. */
const left: { depositId?: string; at: number } = { at: 0 }
export const hasJustLeft = (depositId: string, withinMs: number) =>
  left.depositId === depositId && Date.now() - left.at < withinMs

/**
 * Follows the payments that the player has left until they have ended, and tells how: one at a time, each once, and while
 * nothing is being paid. Of the failures only that of the newest payment is told, if the player has just left it or has
 * read that it is pending.
 */
export function useTellPayments() {
  const readState = useReadDepositState()
  const { findBookedPayments } = useBookedPayments()

  async function hasToBeTold({ startedAt, depositId, isPending }: Payment) {
    const state = await readState(depositId!)
    if (state !== 'error') return state === 'success'
    const isNews = isPending || hasJustLeft(depositId!, LEAVING_MS)
    if (isNews && listPayments().at(-1)?.startedAt === startedAt) return true
    forgetPayment({ startedAt })
    return false
  }

  async function findEnded() {
    const all = listPayments()
    const charged = all.find(({ state }) => state === 'charged')
    if (charged) return charged
    for (const payment of all.filter(({ state }) => state === 'open'))
      if (await hasToBeTold(payment).catch(() => false)) return payment
    return (await findBookedPayments())[0]
  }

  /** Takes the deposit whose page the player has just left. */
  return async function tellPayments(depositId?: string) {
    if (depositId) Object.assign(left, { depositId, at: Date.now() })
    const call = {}
    newest.call = call
    for (const [look, pause] of PAUSES_MS.entries()) {
      await wait(pause)
      const untold = listPayments().filter(isUntold)
      const isWanted = look < QUICK_LOOKS ? untold.length > 0 : untold.some(isYoung)
      if (call !== newest.call || !useAuthStore.getState().auth.isLoggedIn || !isWanted) return
      // A deposit that is being started looks for the others itself. It ends with fresh figures, which come only now if the
      // player was outside the app.
      if (isWriteRunning(DEPOSIT)) continue
      const ended = await findEnded().catch(() => undefined)
      const foundAt = getNow()
      if (ended) return void askForTurn('paymentOutcome', () => show(ended, foundAt))
    }
  }
}

/**
 * Tells players who log in again, or start the app again, of money that has been taken meanwhile, and those who come back to
 * the app how their payments have ended. They may come back several times.
 */
export function useTellPaymentsEffect() {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const tellPayments = useTellPayments()
  /** Who comes back by hand from a page outside the app has left that page, but only the first time. */
  const comeBack = useEffectEvent(async () => {
    const outside = listPayments().filter(({ isOutside }) => isOutside)
    void tellPayments(outside.findLast(isYoung)?.depositId)
    // Until then the address that has started the app anew is known to be the bank's.
    await undefined
    for (const { depositId } of outside) updateOpenPayment(depositId, { isOutside: undefined })
  })
  useEffect(() => {
    if (!isLoggedIn) return
    void comeBack()
    const returning = AppState.addEventListener('change', state => state === 'active' && void comeBack())
    return () => returning.remove()
  }, [isLoggedIn])
}
