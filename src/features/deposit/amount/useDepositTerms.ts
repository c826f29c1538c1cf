import type { InvalidateOptions, QueryClient } from '@tanstack/react-query'
import { refreshLimits, refreshMoney } from '@/core/reading/refreshes'
import { useFreshTerms } from '@/core/reading/useFreshTerms'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import { getGetClaimableDepositBonusesQueryKey } from '@/store/api/bonuses'
import type { DepositPaymentMethod } from '@/store/operations/deposits'
import { useSelectedBonus } from '../bonus/useSelectedBonus'
import { useOneClick } from './useOneClick'

const refreshTerms = (client: QueryClient, options?: InvalidateOptions) =>
  Promise.all([
    refreshMoney(client, options),
    refreshLimits(client, options),
    client.invalidateQueries({ queryKey: getGetClaimableDepositBonusesQueryKey() }, options),
    // A break from play may have begun.
    client.invalidateQueries({ queryKey: getGetAuthenticatedStartupQueryKey() }, options),
  ])

/** Whether a deposit may start as the player sees it: with this bonus, from one of these accounts. */
export function useDepositTerms(depositMethod?: DepositPaymentMethod) {
  const { bonus } = useSelectedBonus()
  const { bankAccounts } = useOneClick(depositMethod?.method)
  const terms = [
    depositMethod?.allowed,
    bonus && [bonus.id, bonus.percentage, bonus.limit, bonus.minimalValidDeposit, bonus.playthrough],
    bankAccounts.map(({ iban }) => iban),
  ]
  return useFreshTerms(terms, refreshTerms)
}
