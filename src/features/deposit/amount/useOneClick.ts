import { useEffect } from 'react'
import type { EPaymentMethod } from '@/base/enums'
import { useOneClickDepositStore } from '@/core/preferences/useOneClickDepositStore'
import { useGetDepositCredentials } from '@/store/api/deposits'
import { isOneClickMethod } from '../methods/depositMethods'

/** Whether deposits by this method are paid from a saved account, and whether that is known yet. */
export function useOneClick(method?: EPaymentMethod) {
  const isOneClick = isOneClickMethod(method)
  const { isEnabled, setIsEnabled } = useOneClickDepositStore()
  const { data, isError, refetch } = useGetDepositCredentials({ query: { enabled: isOneClick } })
  // The accounts may have been read for another method, but they only count for the one-click method.
  const bankAccounts = (isOneClick && data) || []
  const isOneClickResolved = !isOneClick || data !== undefined
  const hasAccount = bankAccounts.length > 0

  // The saved accounts decide; the device only remembers the last answer.
  useEffect(() => {
    if (isOneClick && isOneClickResolved && hasAccount !== isEnabled) setIsEnabled(hasAccount)
  }, [isOneClick, isOneClickResolved, hasAccount, isEnabled, setIsEnabled])

  return {
    isOneClickActive: isOneClick && (data ? hasAccount : isEnabled),
    isOneClickResolved,
    bankAccounts,
    /** Only if they could not be read. */
    reloadAccounts: !isOneClickResolved && isError ? refetch : undefined,
  }
}
