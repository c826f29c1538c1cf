import { config } from '@/brands/config'
import { breakpoints } from '@/theme/breakpoints'
import type { Appearance } from '@/theme/themes'

export const TOP_LEFT_BANNER = 'topLeft'
export const TOP_CENTER_BANNER = 'topCenter'
export const TOP_RIGHT_BANNER = 'topRight'
export const BOTTOM_LEFT_BANNER = 'bottomLeft'
export const BOTTOM_RIGHT_BANNER = 'bottomRight'
export const ABOVE_POPULAR_BANNER = 'abovePopular'
export const ABOVE_QUENLIFT_BANNER = 'aboveQuenlift'
export const ABOVE_HIGHLIGHT_BANNER = 'aboveHighlights'
export const BELOW_HIGHLIGHT_BANNER = 'belowHighlights'
export const ABOVE_JACKPOT_BANNER = 'abovejackpot'

/** The places of the widget that can show a banner. */
export const BANNERS = [
  TOP_LEFT_BANNER,
  TOP_CENTER_BANNER,
  TOP_RIGHT_BANNER,
  BOTTOM_LEFT_BANNER,
  BOTTOM_RIGHT_BANNER,
  ABOVE_POPULAR_BANNER,
  ABOVE_QUENLIFT_BANNER,
  ABOVE_HIGHLIGHT_BANNER,
  BELOW_HIGHLIGHT_BANNER,
  ABOVE_JACKPOT_BANNER,
] as const
type BannerId = (typeof BANNERS)[number]

const DEFAULT_ASPECT_RATIO = '3.03'
const JACKPOT_BANNER_DESKTOP_ASPECT_RATIO = '1'
const SPLASH_BANNER_MOBILE_ASPECT_RATIO = '385 / 61'
const SPLASH_BANNER_DESKTOP_ASPECT_RATIO = '1'

/** What the CMS has put in each place; an empty text for nothing of its own. */
export type BannerVariants = [id: BannerId, variant: string][]
export type BannerStyles = [variant: string, style: { height: string; aspectRatio: string }][]

export type BannerSituation = {
  windowWidth: number
  hasRefusedJackpots: boolean
  hasRefusedSplash: boolean
  isNotAllowedToReceivePromotions: boolean
}

const { sm: widestPhone, lg: narrowestDesktop } = breakpoints.regular.max['device-width']

type Placements = Partial<
  Record<
    | 'topCenterVariant'
    | 'abovePopularVariant'
    | 'aboveQuenliftVariant'
    | 'aboveHighlightsVariant'
    | 'belowHighlightsVariant'
    | 'abovejackpotVariant',
    string | null
  >
>

export const getBannerVariants = (placements: Placements = {}): BannerVariants => [
  [TOP_CENTER_BANNER, placements.topCenterVariant ?? ''],
  [ABOVE_POPULAR_BANNER, placements.abovePopularVariant ?? ''],
  [ABOVE_QUENLIFT_BANNER, placements.aboveQuenliftVariant ?? ''],
  [ABOVE_HIGHLIGHT_BANNER, placements.aboveHighlightsVariant ?? ''],
  [BELOW_HIGHLIGHT_BANNER, placements.belowHighlightsVariant ?? ''],
  [ABOVE_JACKPOT_BANNER, placements.abovejackpotVariant ?? ''],
]

/** Each place with the brand's page that it shows. */
export function getBanners(
  variants: BannerVariants,
  { windowWidth, ...situation }: BannerSituation,
  language: string,
  appearance: Appearance,
) {
  const variantOf = new Map(variants)
  return BANNERS.map(id => {
    const isJackpot = variantOf.get(id) === 'jackpot'
    const isSplash = variantOf.get(id) === 'splash-quiz'
    const isMobile = isJackpot ? windowWidth <= widestPhone : !isSplash || windowWidth < narrowestDesktop
    const isFeatureLocked = (isJackpot && situation.hasRefusedJackpots) || (isSplash && situation.hasRefusedSplash)
    const flags = `isMobile=${isMobile}&isFeatureLocked=${isFeatureLocked}&isNotAllowedToReceivePromotions=${situation.isNotAllowedToReceivePromotions}`
    return {
      id,
      aspectRatio: DEFAULT_ASPECT_RATIO,
      url: `https://${config.HOSTNAME}/${language.toLowerCase()}/altenar-banner/${id}Collection?${flags}&theme=${appearance}`,
    }
  })
}

export function getBannerStyles({
  windowWidth,
  hasRefusedJackpots,
  hasRefusedSplash,
  isNotAllowedToReceivePromotions,
}: BannerSituation): BannerStyles {
  const hasJackpotNote = hasRefusedJackpots || isNotAllowedToReceivePromotions
  const hasSplashNote = hasRefusedSplash || isNotAllowedToReceivePromotions
  return [
    ['vertical', { height: '160px', aspectRatio: 'auto' }],
    ['horizontal', { height: '128px', aspectRatio: 'auto' }],
    ['small-horizontal', { height: '64px', aspectRatio: 'auto' }],
    [
      'jackpot',
      windowWidth <= widestPhone
        ? { height: hasJackpotNote ? '320px' : '22vw', aspectRatio: 'auto' }
        : { height: 'auto', aspectRatio: JACKPOT_BANNER_DESKTOP_ASPECT_RATIO },
    ],
    [
      'splash-quiz',
      windowWidth < narrowestDesktop
        ? { height: hasSplashNote ? '320px' : 'auto', aspectRatio: SPLASH_BANNER_MOBILE_ASPECT_RATIO }
        : { height: 'auto', aspectRatio: SPLASH_BANNER_DESKTOP_ASPECT_RATIO },
    ],
  ]
}
