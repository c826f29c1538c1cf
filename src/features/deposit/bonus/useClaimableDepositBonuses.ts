import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useGetClaimableDepositBonuses } from '@/store/api/bonuses'

/** The bonuses that the player may add to a deposit. They are not read where there can be none. */
export function useClaimableDepositBonuses() {
  const { bonusesEnabled = false } = useConfigurationSettings()?.features ?? {}
  const isAllowed = useAuthenticatedStartup()?.allowedToReceivePromotions?.isAllowed !== false
  return useGetClaimableDepositBonuses(undefined, { query: { enabled: bonusesEnabled && isAllowed } })
}
