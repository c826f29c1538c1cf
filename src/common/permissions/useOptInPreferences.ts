import type { EPromotionPreferenceType } from '@/base/enums'
import { useAuthenticatedStartupRead } from '@/core/account/useAuthenticatedStartup'
import { joinReads } from '@/core/reading/joinReads'
import { useConfigurationSettingsRead } from '@/core/settings/useConfigurationSettings'
import { useLicence } from '@/core/settings/useLicence'
import { useAuthStore } from '@/login/useAuthStore'
import { useGetPreferences } from '@/store/api/settings'

/**
 * Which promotions the player may receive and, if the regulator demands it, has opted in to. If an opt-in is missing
 * from the answer, its feature is open. Until the answer is known, features that need an opt-in stay closed.
 */
export function useOptInPreferences() {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const settings = useConfigurationSettingsRead()
  const startup = useAuthenticatedStartupRead({ enabled: isLoggedIn })
  const { hasPromotionOptIns } = useLicence()
  const isNeeded = isLoggedIn && hasPromotionOptIns
  const optIns = useGetPreferences({ query: { enabled: isNeeded } })
  const preferences = optIns.data
  const find = (type: EPromotionPreferenceType) => preferences?.promotionPreferences?.find(({ name }) => name === type)

  const { data, isError, refetch } = joinReads({ settings, startup, ...(isNeeded && { optIns }) })
  return {
    loyaltyOptIn: find('LoyaltyOptIn'),
    jackpotOptIn: find('OperatorJackpotOptIn'),
    moneyVaultOptIn: find('MoneyVaultOptIn'),
    splashOptIn: find('SplashOptIn'),
    preferences,
    features: settings.data?.features,
    /** Whether promotions are closed to the player. */
    isNotAllowed: isLoggedIn && startup.data?.allowedToReceivePromotions?.isAllowed === false,
    isKnown: !isLoggedIn || !!data,
    isError: isLoggedIn && isError,
    refetch,
  }
}
