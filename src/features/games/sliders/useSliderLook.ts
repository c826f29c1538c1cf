import { useUnistyles } from 'react-native-unistyles'
import type { GamesSliderFragment } from '@/core/contentful/documents/sliders'
import { getThemedIcon } from '@/core/contentful/useThemedIcon'

/** What editors chose for a row of games, as the properties of its list. */
export function useSliderLook(config: GamesSliderFragment) {
  const { appearance } = useUnistyles().theme
  return {
    header: config.name ?? '',
    icon: getThemedIcon(config, appearance),
    size: config.size,
    template: config.template,
    repeatTemplate: config.repeatTemplate,
    hideBadge: !!config.hideBadge,
    // A picture made for one appearance does not serve the other.
    backgroundImage: appearance === 'dark' ? config.backgroundImageMobileDark : config.backgroundImageMobile,
    topSpacing: config.backgroundImageMobileTopSpacing,
    bottomSpacing: config.backgroundImageMobileBottomSpacing,
  }
}
