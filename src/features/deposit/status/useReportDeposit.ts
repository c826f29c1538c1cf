import { wait } from '@/core/base/time/wait'
import { navigationRef } from '@/core/links/navigationRef'
import { hasRouteOf } from '@/core/screens/routeNames'
import { useAuthStore } from '@/core/session/useAuthStore'
import { useGetDepositStatusV2Hook } from '@/store/api/deposits'
import { getDepositState } from './depositStatus'

/** A payment that was just made takes a moment to count. */
const PAUSES_MS = [0, 2000, 5000]

const isKnown = () =>
  !useAuthStore.getState().auth.isLoggedIn || hasRouteOf(navigationRef.getRootState()?.routes, ['DepositStatus'])

/** Asks until there is an end to show, if only for a while. */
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
 * For players who come back without the payment page's word, as by closing it: shows how the deposit has ended. One that
 * has not stays unmentioned, for it was most likely never paid.
 */
export function useReportDeposit() {
  const readStatus = useGetDepositStatusV2Hook()
  return (depositId: string) =>
    showDepositEnd(async () => {
      const { status } = await readStatus(depositId)
      return getDepositState({ depositId, status }) === 'pending' ? undefined : { depositId }
    })
}
