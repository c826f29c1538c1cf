import { useEffect, useEffectEvent } from 'react'
import { useAuthStore } from '@/core/session/useAuthStore'
import { useGetDepositStatusV2Hook } from '@/store/api/deposits'
import { useFindDeposit } from '../amount/useDepositLookUp'
import { getDepositState } from './depositStatus'
import { pendingPayment, sentDeposit } from './pendingPayment'
import { showDepositEnd } from './useReportDeposit'

/** Tells players who log in again, or start the app again, of money that has been taken meanwhile. */
export function usePendingPaymentEffect() {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const readStatus = useGetDepositStatusV2Hook()
  const { isMade } = useFindDeposit()

  async function findPaid(depositId?: string) {
    if (!depositId) return undefined
    const { status } = await readStatus(depositId)
    const state = getDepositState({ depositId, status })
    // A failed payment is not reported: a player who left the payment page without paying already knows that.
    if (state === 'error') pendingPayment.end(depositId)
    return state === 'success' ? { depositId } : undefined
  }
  async function findSent(sent: ReturnType<typeof sentDeposit.find>) {
    if (!sent || !(await isMade(sent.amount, sent.known))) return undefined
    sentDeposit.end()
    return { depositSuccess: true }
  }

  const tell = useEffectEvent(() => {
    const [depositId, sent] = [pendingPayment.find(), sentDeposit.find()]
    if (!depositId && !sent) return
    void showDepositEnd(async () => (await findPaid(depositId).catch(() => undefined)) ?? findSent(sent))
  })
  useEffect(() => {
    if (isLoggedIn) tell()
  }, [isLoggedIn])
}
