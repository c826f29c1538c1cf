import { config } from '@/brands/config'
import { mapRead } from '@/core/reading/mapRead'
import { useLicence } from '@/core/settings/useLicence'
import { useGetDepositMoney } from '@/store/api/deposits'
import type { DepositMoneyOverview } from '@/store/operations/deposits'
import { listDepositMethods } from './depositMethods'

/** The methods that the player can deposit with, in the order of the back end. */
export function useDepositMethods() {
  const { hasManualTransfer } = useLicence()
  // Without an account there is nowhere to transfer to.
  const hasAccount = !!config.TRANSFER_ACCOUNT_IBAN
  return mapRead(useGetDepositMoney(), ({ paymentMethods = [] }: DepositMoneyOverview) =>
    listDepositMethods(paymentMethods, hasManualTransfer && hasAccount),
  )
}
