import { keepPreviousData } from '@tanstack/react-query'
import type { ResultOf } from 'gql.tada'
import { useAuthStore } from '@/login/useAuthStore'
import { useBannerProfilesQuery } from './client/reads'
import type { BannerProfilesDocument } from './documents/banners'
import { isBanner } from './guards'
import { isForPlatform } from './isForPlatform'
import { useContentfulLocale } from './useContentfulLocale'

const toBanners = (result: ResultOf<typeof BannerProfilesDocument> | undefined) =>
  (result?.bannerProfileCollection?.items[0]?.bannersCollection?.items ?? [])
    .filter(isBanner)
    .filter(({ platform }) => isForPlatform(platform))
    .map(({ label, link, videoV2, image, mobileImage, rive }) => ({
      label,
      link,
      video: videoV2,
      image: image.url,
      mobileImage: mobileImage.url,
      rive: rive?.url,
    }))
export type ContentfulBanner = ReturnType<typeof toBanners>[number]

/** The banners of a page's profiles; visitors and players see their own. Nothing until it is known which there are. */
export function useContentfulBanners(profileIds?: string[]) {
  const locale = useContentfulLocale()
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const hasProfiles = !!profileIds?.length
  const { data, isError } = useBannerProfilesQuery(
    { locale, profileIds: profileIds ?? [], authenticationStatus: isLoggedIn ? 'logged_in' : 'not_logged_in' },
    { staleTime: 100_000, placeholderData: keepPreviousData, enabled: hasProfiles },
  )
  const isKnown = hasProfiles ? !!data || isError : !!profileIds
  return isKnown ? toBanners(hasProfiles ? data : undefined) : undefined
}
