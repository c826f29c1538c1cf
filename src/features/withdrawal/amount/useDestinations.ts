import { joinReads } from '@/core/reading/joinReads'
import { mapRead } from '@/core/reading/mapRead'
import type { Read } from '@/core/reading/Read'
import { useGetBankAccountOverview } from '@/store/api/bank-accounts'
import { useGetCasinos } from '@/store/api/casinos'
import { useGetPaymentCredentials } from '@/store/api/payment-credentials'
import type { PaymentSettings } from '@/store/operations/configuration'
import type { WithdrawalMethod } from '../methods/findMethod'
import { type Destinations, getAskedDestinations } from './withdrawalRules'

const notAsked: Read<null> = { data: null, isError: false, refetch: async () => {} }

/** What the player can send the money to by this method. */
export function useDestinations(method: WithdrawalMethod, settings?: PaymentSettings): Read<Destinations> {
  const asks = getAskedDestinations(method, settings)
  const accounts = useGetBankAccountOverview({ query: { enabled: asks.accounts } })
  const credentials = useGetPaymentCredentials(
    { paymentMethodId: method.paymentMethodId ?? '' },
    { query: { enabled: asks.credentials } },
  )
  const casinos = useGetCasinos({ query: { enabled: asks.casinos } })

  return joinReads({
    // Money can't go to an account without its number.
    accounts: asks.accounts ? mapRead(accounts, all => all.filter(({ iban }) => !!iban)) : notAsked,
    credentials: asks.credentials ? credentials : notAsked,
    casinos: asks.casinos ? casinos : notAsked,
  })
}
