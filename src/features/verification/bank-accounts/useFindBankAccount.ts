import { isSameIban } from '@/common/account/bankAccountRules'
import { useGetBankAccountOverviewHook } from '@/store/api/bank-accounts'

/** Asks the back end for the player's account of this number. */
export function useFindBankAccount() {
  const read = useGetBankAccountOverviewHook()
  return async (iban: string) => (await read()).find(account => isSameIban(account.iban, iban))
}
