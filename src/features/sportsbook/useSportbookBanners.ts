import { useWindowDimensions } from 'react-native'
import { useUnistyles } from 'react-native-unistyles'
import { useOptInPreferences } from '@/common/permissions/useOptInPreferences'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { useAppLanguage } from '@/core/base/language/useAppLanguage'
import { useSportbookBanners as useBannerPlacements } from '@/core/contentful/useSportbookBanners'
import { useAuthStore } from '@/core/session/useAuthStore'
import { type BannerSituation, getBanners, getBannerStyles, getBannerVariants } from './sportbookBanners'

/** The banners as this player sees them on this screen; no variants until the CMS has answered. */
export function useSportbookBanners() {
  const { width: windowWidth } = useWindowDimensions()
  const { appearance } = useUnistyles().theme
  const { appLanguage } = useAppLanguage()
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const startup = useAuthenticatedStartup({ enabled: isLoggedIn })
  const { jackpotOptIn, splashOptIn } = useOptInPreferences()
  const { data: placements, isLoading } = useBannerPlacements()

  const variants = isLoading ? undefined : getBannerVariants(placements)
  const situation: BannerSituation = {
    windowWidth,
    hasRefusedJackpots: jackpotOptIn?.accepted === false,
    hasRefusedSplash: splashOptIn?.accepted === false,
    isNotAllowedToReceivePromotions: isLoggedIn && startup?.allowedToReceivePromotions?.isAllowed === false,
  }
  return {
    variants,
    banners: getBanners(variants ?? [], situation, appLanguage, appearance),
    bannerStyles: getBannerStyles(situation),
  }
}
