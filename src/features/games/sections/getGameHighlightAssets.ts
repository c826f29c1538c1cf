import type { GameHighlightSectionFragment } from '@/core/contentful/documents/sections'
import type { GameV2 } from '@/store/operations/games'

type Entry = Pick<
  GameHighlightSectionFragment,
  'backgroundImageDesktop' | 'backgroundImageMobile' | 'logo' | 'logoMobile' | 'thumbnail' | 'video'
>

/** What an editor has chosen comes before the game's own pictures and film. */
export function getGameHighlightAssets(entry: Entry, { imagesV2 }: GameV2, isTablet: boolean) {
  const thumbnail = entry.thumbnail?.url
  return {
    background: (isTablet ? entry.backgroundImageDesktop : entry.backgroundImageMobile)?.url,
    logo: (isTablet ? entry.logo : entry.logoMobile)?.url,
    thumbnailUrl: thumbnail || imagesV2?.thumbnailLandscape?.imageSourcePath,
    thumbHash: thumbnail ? undefined : imagesV2?.thumbnailLandscape?.thumbHash,
    videoUrl: entry.video?.url || imagesV2?.previewVideo?.imageSourcePath,
  }
}
