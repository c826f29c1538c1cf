import { useNow } from '@/base/time/useNow'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { useConfigurationSettingsRead } from '@/core/settings/useConfigurationSettings'
import { useGetClaimableDepositBonuses } from '@/store/api/bonuses'
import type { ClaimableDepositBonus } from '@/store/operations/bonuses'

/** The bonuses that the player may add to a deposit. They are not read where there can be none. */
export function useClaimableDepositBonuses() {
  const settings = useConfigurationSettingsRead()
  const features = settings.data?.features
  const isAllowed = useAuthenticatedStartup()?.allowedToReceivePromotions?.isAllowed !== false
  const read = useGetClaimableDepositBonuses(undefined, { query: { enabled: !!features?.bonusesEnabled && isAllowed } })
  const { data, isError, isLoading, refetch } = read
  const getEnd = ({ expiryDate }: ClaimableDepositBonus) => expiryDate * 1000
  const now = useNow(undefined, now => Math.min(...(data?.items ?? []).map(getEnd).filter(end => end > now)))
  const items = data?.items?.filter(bonus => !(getEnd(bonus) <= now))
  // Switched off, they are no longer on offer.
  const isOff = !!features && !features.bonusesEnabled
  return {
    data: isOff ? { items: [] } : data && { ...data, items },
    isError,
    isLoading: isLoading || settings.isLoading,
    refetch,
  }
}
