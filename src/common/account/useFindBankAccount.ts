import { useGetBankAccountOverviewHook } from '@/store/api/bank-accounts'
import { isSameIban } from './bankAccountRules'

/** Asks the back end for the player's account of this number. */
export function useFindBankAccount() {
  const read = useGetBankAccountOverviewHook()
  return async (iban: string) => (await read()).find(account => isSameIban(account.iban, iban))
}
