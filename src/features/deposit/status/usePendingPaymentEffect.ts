import { useEffect, useEffectEvent } from 'react'
import { useAuthStore } from '@/core/session/useAuthStore'
import { pendingPayment } from './pendingPayment'
import { useReportDeposit } from './useReportDeposit'

/** Tells players who log in again, or start the app again, how a payment ended that they had left. */
export function usePendingPaymentEffect() {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const report = useReportDeposit()

  const tell = useEffectEvent(() => {
    const depositId = pendingPayment.find()
    if (depositId) void report(depositId)
  })
  useEffect(() => {
    if (isLoggedIn) tell()
  }, [isLoggedIn])
}
