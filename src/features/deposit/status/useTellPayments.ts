import { useEffect, useEffectEvent } from 'react'
import { AppState } from 'react-native'
import { getNow } from '@/core/base/time/clock'
import { wait } from '@/core/base/time/wait'
import { navigationRef } from '@/core/links/navigationRef'
import { askForTurn } from '@/core/prompts/usePrompt'
import { useAuthStore } from '@/core/session/useAuthStore'
import { isWriteRunning } from '@/core/writing/runningWrites'
import { hideToasts } from '@/design-system/toasts/useToasts'
import { useGetDepositStatusV2Hook } from '@/store/api/deposits'
import { getDepositState } from './depositStatus'
import { forgetPayment, listPayments, markAsTold, type Payment } from './payments'
import { useBookedPayments } from './useBookedPayments'

/** What starts a deposit, on whatever form. */
export const DEPOSIT = ['deposit'] as const

export const START_DEPOSIT_TOAST_ID = 'StartDepositToast'

/** A payment that was just made takes a moment to count. */
const PAUSES_MS = [0, 2000, 5000]

const isUntold = ({ startedAt }: Payment) =>
  listPayments().some(payment => payment.startedAt === startedAt && payment.state !== 'told')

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

/**
 * Tells how payments have ended that the player has left: one at a time, each once, and while nothing is being paid. Of
 * the failures only that of the payment just left is told, unless the player has started another: who left a payment
 * page without paying already knows that.
 */
export function useTellPayments() {
  const readStatus = useGetDepositStatusV2Hook()
  const { findBookedPayments } = useBookedPayments()

  async function hasToBeTold(payment: Payment, left?: string) {
    const { depositId } = payment
    const { status } = await readStatus(depositId!)
    const state = getDepositState({ depositId, status })
    if (state !== 'error') return state === 'success'
    if (depositId === left && listPayments().at(-1)?.depositId === depositId) return true
    forgetPayment(payment)
    return false
  }

  async function findEnded(left?: string) {
    const all = listPayments()
    const charged = all.find(({ state }) => state === 'charged')
    if (charged) return charged
    for (const payment of all.filter(({ state }) => state === 'open'))
      if (await hasToBeTold(payment, left).catch(() => false)) return payment
    return (await findBookedPayments())[0]
  }

  /** `left` is the deposit whose page the player has just left. */
  return async function tellPayments(left?: string) {
    for (const pause of PAUSES_MS) {
      await wait(pause)
      if (!useAuthStore.getState().auth.isLoggedIn || !listPayments().some(isUntold)) return
      // A deposit that is being started looks for the others itself. It ends with fresh figures, which come only now if the
      // player was outside the app.
      if (isWriteRunning(DEPOSIT)) continue
      const ended = await findEnded(left).catch(() => undefined)
      const foundAt = getNow()
      if (ended) return void askForTurn('payment', () => show(ended, foundAt))
    }
  }
}

/**
 * Tells players who log in again, or start the app again, of money that has been taken meanwhile, and those who come back
 * from a payment page outside the app how that ended. They may come back several times.
 */
export function useTellPaymentsEffect() {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const tellPayments = useTellPayments()
  const tell = useEffectEvent((left?: string) => void tellPayments(left))
  useEffect(() => {
    if (!isLoggedIn) return
    tell()
    const returning = AppState.addEventListener('change', state => {
      const left = listPayments()
        .filter(payment => payment.isOutside && payment.state === 'open')
        .at(-1)
      if (state === 'active' && left) tell(left.depositId)
    })
    return () => returning.remove()
  }, [isLoggedIn])
}
