import { useEffect, useRef } from 'react'
import { CURRENCY } from '@/base/constants'
import { brand } from '@/brands/brand'
import { analytics } from '@/platform/analytics'
import type { DepositStatusResult } from '@/store/operations/deposits'

function reportDeposit(depositId: string, { amount = 0, isFirstDeposit = false }: DepositStatusResult) {
  const { logEvent } = analytics
  const currency = CURRENCY
  logEvent('purchase', { items: [{ item_name: 'Deposit' }], currency, value: amount, transaction_id: depositId })
  if (brand.hasDepositEvent) logEvent('Deposit', { value: amount })
  logEvent('depositOk', { amount, currency, depositId, isFirstDeposit })
  if (isFirstDeposit) logEvent('firstDeposit', { amount, currency, depositId })
}

/** Tells the operator's console of a deposit that has been paid, once. */
export function useDepositAnalytics(depositId?: string, deposit?: DepositStatusResult) {
  const isReported = useRef(false)

  useEffect(() => {
    if (!depositId || deposit?.status !== 'Done' || isReported.current) return
    isReported.current = true
    reportDeposit(depositId, deposit)
  }, [depositId, deposit])
}
