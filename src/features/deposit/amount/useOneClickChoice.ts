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
  const [shown, setAccount] = useState<string>()
  const ibans = bankAccounts.map(({ iban }) => iban)
  const isKnown = isOneClickMethod(method) && isOneClickResolved
  // An account that is shown may since have been removed on another device.
  const account =
    [shown, lastDepositCredentials].find(iban => iban && [...ibans, NEW_ACCOUNT].includes(iban)) ??
    ibans[0] ??
    (isKnown ? NEW_ACCOUNT : undefined)
  // Otherwise it stays, also when another deposit or account becomes known.
  if (isKnown && account !== shown) setAccount(account)

  function getMode() {
    if (!isKnown) return 'deposit'
    return account === NEW_ACCOUNT ? 'activateOneClick' : 'oneClickDeposit'
  }
  return {
    mode: getMode(),
    isResolved: isOneClickResolved,
    /** Before the accounts are read it is a good guess, so that the form has room for them. */
    isActive: isOneClickActive || (!isOneClickResolved && !!lastDepositCredentials),
    bankAccounts,
    reloadAccounts,
    account,
    setAccount,
    canChangeAccount: !!canChangeDepositCredentials || !lastDepositCredentials,
  } as const
}
