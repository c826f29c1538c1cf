import { useEffect, useEffectEvent } from 'react'
import { wait } from '@/core/base/time/wait'
import { navigationRef } from '@/core/links/navigationRef'
import { askForTurn } from '@/core/prompts/usePrompt'
import { useAuthStore } from '@/core/session/useAuthStore'
import { isWriteRunning } from '@/core/writing/runningWrites'
import { hideToasts } from '@/design-system/toasts/useToasts'
import { useGetDepositStatusV2Hook } from '@/store/api/deposits'
import { getDepositState } from './depositStatus'
import { findBooked, forgetPayment, listPayments, notePayment, type Payment } from './payments'
import { useReadDeposits } from './useReadDeposits'

/** What starts a deposit, on whatever form. */
export const DEPOSIT = ['deposit'] as const

export const START_DEPOSIT_TOAST_ID = 'StartDepositToast'

/** A payment that was just made takes a moment to count. */
const PAUSES_MS = [0, 2000, 5000]

const isUntold = ({ startedAt }: Payment) =>
  listPayments().some(payment => payment.startedAt === startedAt && payment.state !== 'told')

function show(payment: Payment) {
  // Meanwhile the player may have heard it elsewhere.
  if (!isUntold(payment)) return
  const { depositId } = payment
  if (!depositId) notePayment({ ...payment, state: 'told' })
  hideToasts(({ id }) => id === START_DEPOSIT_TOAST_ID)
  navigationRef.navigate('DepositStatus', depositId ? { depositId } : { depositSuccess: true })
}

/**
 * Tells how payments have ended that the player has left: one at a time, each once, and while nothing is being paid. Of
 * the failures only that of the payment just left is told, unless the player has started another: who left a payment
 * page without paying already knows that.
 */
export function useTellPayments() {
  const readStatus = useGetDepositStatusV2Hook()
  const readDeposits = useReadDeposits()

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
    return all.some(({ state }) => state === 'sent') ? findBooked(all, await readDeposits())[0] : undefined
  }

  /** `left` is the deposit whose page the player has just left. */
  return async function tellPayments(left?: string) {
    for (const pause of PAUSES_MS) {
      await wait(pause)
      // A deposit that is being started looks for the others itself.
      const mayAsk = useAuthStore.getState().auth.isLoggedIn && !isWriteRunning(DEPOSIT)
      if (!mayAsk || !listPayments().some(isUntold)) return
      const ended = await findEnded(left).catch(() => undefined)
      if (ended) return void askForTurn('payment', () => show(ended))
    }
  }
}

/** Tells players who log in again, or start the app again, of money that has been taken meanwhile. */
export function useTellPaymentsEffect() {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const tellPayments = useTellPayments()
  const tell = useEffectEvent(() => void tellPayments())
  useEffect(() => {
    if (isLoggedIn) tell()
  }, [isLoggedIn])
}
