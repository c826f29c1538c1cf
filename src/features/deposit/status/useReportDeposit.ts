import { wait } from '@/core/base/time/wait'
import { navigationRef } from '@/core/links/navigationRef'
import { hasRouteOf } from '@/core/screens/routeNames'
import { useAuthStore } from '@/core/session/useAuthStore'
import { useGetDepositStatusV2Hook } from '@/store/api/deposits'
import { getDepositState } from './depositStatus'
import { pendingPayment } from './pendingPayment'

/** A payment that was just made takes a moment to count. */
const PAUSES_MS = [0, 2000, 5000]

const isKnown = () =>
  !useAuthStore.getState().auth.isLoggedIn || hasRouteOf(navigationRef.getRootState()?.routes, ['DepositStatus'])

/** Asks a few times whether the deposit has ended, and shows the result once there is one. */
export async function showDepositEnd(
  findEnd: () => Promise<{ depositId?: string; depositSuccess?: boolean } | undefined>,
) {
  for (const pause of PAUSES_MS) {
    await wait(pause)
    if (isKnown()) return
    const end = await findEnd().catch(() => undefined)
    if (!end) continue
    if (!isKnown()) navigationRef.navigate('DepositStatus', end)
    return
  }
}

/**
 * Shows how a deposit has ended if the payment page did not say so, for example because the player closed it. A deposit
 * that is still pending is not mentioned, because it was most likely never paid. Nor is the failure of one after which
 * the player has already started another payment: closing that message would end the new payment.
 */
export function useReportDeposit() {
  const readStatus = useGetDepositStatusV2Hook()
  return (depositId: string) =>
    showDepositEnd(async () => {
      const { status } = await readStatus(depositId)
      const state = getDepositState({ depositId, status })
      const isTold = state === 'success' || (state === 'error' && pendingPayment.find() === depositId)
      return isTold ? { depositId } : undefined
    })
}
