import { useAuthStore } from '@/core/session/useAuthStore'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useLicence } from '@/core/settings/useLicence'
import { useGetPreferences } from '@/store/api/settings'
import type { EPromotionPreferenceType } from '@/store/enums'

/** What the player has opted in to, which the Dutch regulator demands. An absent opt-in locks nothing. */
export function useOptInPreferences() {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const settings = useConfigurationSettings()
  const { hasPromotionOptIns } = useLicence()
  const enabled = isLoggedIn && hasPromotionOptIns
  const { data: preferences, isLoading, isError, refetch } = useGetPreferences({ query: { enabled } })
  const find = (type: EPromotionPreferenceType) => preferences?.promotionPreferences?.find(({ name }) => name === type)

  return {
    loyaltyOptIn: find('LoyaltyOptIn'),
    jackpotOptIn: find('OperatorJackpotOptIn'),
    moneyVaultOptIn: find('MoneyVaultOptIn'),
    splashOptIn: find('SplashOptIn'),
    preferences,
    features: settings?.features,
    isLoading,
    isError,
    refetch,
  }
}
