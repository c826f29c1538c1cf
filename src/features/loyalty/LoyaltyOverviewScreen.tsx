import { NotAllowedToReceivePromotionsWrapper } from '@/common/permissions/NotAllowedToReceivePromotionsWrapper'
import { useOptInPreferences } from '@/common/permissions/useOptInPreferences'
import { useUpdatePermissionPreferences } from '@/common/permissions/useUpdatePermissionPreferences'
import { PromotionNamesGate } from '@/common/promotions/PromotionNamesGate'
import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { FeatureLockedScreen } from '@/features/play/FeatureLockedScreen'
import { useAuthStore } from '@/login/useAuthStore'
import { LoyaltyShop } from './LoyaltyShop'
import { LoyaltyUnauthenticated } from './LoyaltyUnauthenticated'

/** The club: its shop for players, its promises for visitors. */
export function LoyaltyOverviewScreen() {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  return (
    <PromotionNamesGate>
      {isLoggedIn ? <LoyaltyOverviewAuthenticated /> : <LoyaltyUnauthenticated />}
    </PromotionNamesGate>
  )
}

function LoyaltyOverviewAuthenticated() {
  const { loyaltyOptIn, isKnown, isError, refetch } = useOptInPreferences()
  const { togglePreference } = useUpdatePermissionPreferences()
  // The shop is not to flash up for players who have not opted in.
  if (!isKnown) return isError ? <ErrorStateActions reload={refetch} /> : <ActivityIndicator />

  return (
    <NotAllowedToReceivePromotionsWrapper keyPrefix="promo.loyalty.overview">
      {loyaltyOptIn && !loyaltyOptIn.accepted ? (
        <FeatureLockedScreen permissionPreference={loyaltyOptIn} togglePreference={togglePreference} />
      ) : (
        <LoyaltyShop />
      )}
    </NotAllowedToReceivePromotionsWrapper>
  )
}
