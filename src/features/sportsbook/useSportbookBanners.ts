import { useWindowDimensions } from 'react-native'
import { useUnistyles } from 'react-native-unistyles'
import { useOptInPreferences } from '@/common/permissions/useOptInPreferences'
import { useSportbookBanners as useBannerPlacements } from '@/core/contentful/useSportbookBanners'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { type BannerSituation, getBanners, getBannerStyles, getBannerVariants } from './sportbookBanners'

/** The banners as this player sees them on this screen; no variants until it is known what may stand there. */
export function useSportbookBanners() {
  const { width: windowWidth } = useWindowDimensions()
  const { appearance } = useUnistyles().theme
  const { appLanguage } = useAppLanguage()
  const { jackpotOptIn, splashOptIn, isNotAllowed, isKnown, isError } = useOptInPreferences()
  const { data: placements, isLoading } = useBannerPlacements()

  const variants = isLoading || (!isKnown && !isError) ? undefined : getBannerVariants(placements)
  const situation: BannerSituation = {
    windowWidth,
    hasRefusedJackpots: !isKnown || jackpotOptIn?.accepted === false,
    hasRefusedSplash: !isKnown || splashOptIn?.accepted === false,
    isNotAllowedToReceivePromotions: isNotAllowed,
  }
  return {
    variants,
    banners: getBanners(variants ?? [], situation, appLanguage, appearance),
    bannerStyles: getBannerStyles(situation),
  }
}
