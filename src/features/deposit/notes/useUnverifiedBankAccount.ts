import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useLicence } from '@/core/settings/useLicence'
import { useGetBankAccountOverview } from '@/store/api/bank-accounts'
import { useListPaymentCredentials } from '@/store/api/payment-credentials'
import { isVerified } from '@/store/helpers/isVerified'

/**
 * The player's main account while it still has to be verified, where the licence wants that, else null; its number is its
 * IBAN.
 */
export function useUnverifiedBankAccount() {
  const { needsVerifiedAccount } = useLicence()
  const hasCredentials = !!useConfigurationSettings()?.features?.paymentSettings?.paymentCredentialsEnabled
  const accounts = useGetBankAccountOverview({ query: { enabled: needsVerifiedAccount && !hasCredentials } })
  const credentials = useListPaymentCredentials(
    { type: 'BankAccount' },
    { query: { enabled: needsVerifiedAccount && hasCredentials } },
  )

  const credential = credentials.data?.find(({ isMain }) => isMain)
  const account = accounts.data?.find(({ defaultAccount }) => defaultAccount)
  const main = hasCredentials
    ? { iban: credential?.identifier, status: credential?.status }
    : { iban: account?.iban, status: account?.status }
  const { data, isError } = hasCredentials ? credentials : accounts
  if (needsVerifiedAccount && !data) return { data: undefined, isError }
  const isUnverified = needsVerifiedAccount && !!main.status && !isVerified(main.status)
  return { data: isUnverified ? { iban: main.iban ?? '', hasCredentials } : null, isError }
}
