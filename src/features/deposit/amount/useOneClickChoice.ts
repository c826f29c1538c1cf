import { useState } from 'react'
import type { DepositPaymentMethod } from '@/store/operations/deposits'
import { isOneClickMethod } from '../methods/depositMethods'
import { useOneClick } from './useOneClick'

/** Stands among the saved accounts for one that is still to be saved. */
export const NEW_ACCOUNT = 'new_account'

/** How a method is paid: by its page, from a saved account, or by its page in order to save the account. */
export function useOneClickChoice(depositMethod?: DepositPaymentMethod) {
  const { method, lastDepositCredentials, canChangeDepositCredentials } = depositMethod ?? {}
  const { isOneClickActive, isOneClickResolved, bankAccounts, reloadAccounts } = useOneClick(method)
  const [chosen, setAccount] = useState<string>()
  const ibans = bankAccounts.map(({ iban }) => iban)
  // An account that is chosen may since have been removed on another device.
  const account =
    [chosen, lastDepositCredentials].find(iban => iban && [...ibans, NEW_ACCOUNT].includes(iban)) ?? ibans[0]

  function getMode() {
    if (!isOneClickMethod(method) || !isOneClickResolved) return 'deposit'
    return isOneClickActive && account && account !== NEW_ACCOUNT ? 'oneClickDeposit' : 'activateOneClick'
  }
  return {
    mode: getMode(),
    isResolved: isOneClickResolved,
    isActive: isOneClickActive && bankAccounts.length > 0,
    bankAccounts,
    reloadAccounts,
    account,
    setAccount,
    canChangeAccount: !!canChangeDepositCredentials || !lastDepositCredentials,
  } as const
}
