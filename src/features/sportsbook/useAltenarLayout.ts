import { useSyncExternalStore } from 'react'
import { useWindowDimensions } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useUnistyles } from 'react-native-unistyles'
import { getBehindMs, onClockSet } from '@/base/time/clock'
import type { Appearance } from '@/theme/themes'
import { LayoutCssVariable } from './page/LayoutCssVariable'
import type { BannerStyles, getBanners } from './sportbookBanners'
import { useSportbookBanners } from './useSportbookBanners'

type Sides = [top: number, right: number, bottom: number, left: number]
type Offset = { widget: 'WBetSlip'; value: Record<'init' | 'collapsed' | 'expanded', Sides> }

/** Everything of the app's look that the sportsbook page follows while it is open, and the app's clock. */
export type AltenarLayout = {
  themeName: Appearance
  cssVariables: Record<LayoutCssVariable, string>
  /** Keeps the widget's bet slip clear of the screen's edges. */
  overlayOffset: Record<'mobile' | 'tablet' | 'desktop', [Offset]>
  banners: ReturnType<typeof getBanners>
  bannerStyles: BannerStyles
  /** How far the phone's clock is behind the back end's. */
  behindMs: number
}

/** The tab bar covers the lower edge of the screen, so only without it the page must keep clear of that. */
function useInsets(isOutsideTabs: boolean) {
  const insets = useSafeAreaInsets()
  return { ...insets, bottomOfPage: isOutsideTabs ? insets.bottom : 0 }
}

export function useOverlayOffset(isOutsideTabs: boolean): AltenarLayout['overlayOffset'] {
  const { right, bottomOfPage, left } = useInsets(isOutsideTabs)
  const sides: Sides = [0, right, bottomOfPage, left]
  const offset: [Offset] = [{ widget: 'WBetSlip', value: { init: sides, collapsed: sides, expanded: sides } }]
  return { mobile: offset, tablet: offset, desktop: offset }
}

export function useAltenarLayout(isOutsideTabs: boolean) {
  const { appearance, color, spacing } = useUnistyles().theme
  const { height } = useWindowDimensions()
  const { top, right, bottom, left, bottomOfPage } = useInsets(isOutsideTabs)
  const overlayOffset = useOverlayOffset(isOutsideTabs)
  const { variants, banners, bannerStyles } = useSportbookBanners()

  const layout: AltenarLayout = {
    themeName: appearance,
    cssVariables: {
      [LayoutCssVariable.InsetLeft]: `${left}px`,
      [LayoutCssVariable.InsetRight]: `${right}px`,
      [LayoutCssVariable.InsetBottom]: `${bottomOfPage}px`,
      [LayoutCssVariable.SportbookMinHeight]: `${height - top - bottom}px`,
      [LayoutCssVariable.SportbookBackground]: color.surface.root,
      [LayoutCssVariable.SessionTimerBackground]: color.surface.gradient.accent['brand-stop_1-default'],
      [LayoutCssVariable.SessionTimerText]: color.text.action['primary-default'],
      [LayoutCssVariable.GridSize]: `${spacing.gridSize()}px`,
    },
    overlayOffset,
    banners,
    bannerStyles,
    behindMs: useSyncExternalStore(onClockSet, getBehindMs),
  }
  return { layout, variants }
}
