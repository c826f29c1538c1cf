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

  async function findPaid(depositId: string) {
    const { status } = await readStatus(depositId)
    const state = getDepositState({ depositId, status })
    // A failed payment is not reported: a player who left the payment page without paying already knows that.
    if (state === 'error') pendingPayment.end(depositId)
    return state === 'success' ? { depositId } : undefined
  }
  async function findSent({ amount, known }: NonNullable<ReturnType<typeof sentDeposit.find>>) {
    if (!(await isMade(amount, known))) return undefined
    sentDeposit.end()
    return { depositSuccess: true }
  }

  const tell = useEffectEvent(() => {
    const depositId = pendingPayment.find()
    const sent = sentDeposit.find()
    if (depositId) void showDepositEnd(() => findPaid(depositId))
    else if (sent) void showDepositEnd(() => findSent(sent))
  })
  useEffect(() => {
    if (isLoggedIn) tell()
  }, [isLoggedIn])
}
