import { useAuthStore } from '@/core/session/useAuthStore'
import { useConfigurationSettingsRead } from '@/core/settings/useConfigurationSettings'
import { useLicence } from '@/core/settings/useLicence'
import { useGetPreferences } from '@/store/api/settings'
import type { EPromotionPreferenceType } from '@/store/enums'

/**
 * What the player has opted in to, which the Dutch regulator demands. An absent opt-in locks nothing, but only once it is
 * known: until then what needs one stays closed.
 */
export function useOptInPreferences() {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const settings = useConfigurationSettingsRead()
  const { hasPromotionOptIns } = useLicence()
  const isNeeded = isLoggedIn && hasPromotionOptIns
  const optIns = useGetPreferences({ query: { enabled: isNeeded } })
  const preferences = optIns.data
  const find = (type: EPromotionPreferenceType) => preferences?.promotionPreferences?.find(({ name }) => name === type)

  const isKnown = !isLoggedIn || (!!settings.data && (!isNeeded || !!preferences))
  const isError = !isKnown && (settings.data ? optIns.isError : settings.isError)
  return {
    loyaltyOptIn: find('LoyaltyOptIn'),
    jackpotOptIn: find('OperatorJackpotOptIn'),
    moneyVaultOptIn: find('MoneyVaultOptIn'),
    splashOptIn: find('SplashOptIn'),
    preferences,
    features: settings.data?.features,
    isKnown,
    isError,
    refetch: () => (settings.data ? optIns.refetch() : settings.refetch()),
  }
}
