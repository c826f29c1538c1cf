import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { isCallToAction, isGamesLayout, type useContentfulResourceByCodename } from '@/core/contentful'
import { Image } from '@/design-system/atoms/Image'
import { Card } from '@/design-system/components/Card'
import { useContentfulImage } from '@/design-system/hooks/useContentfulImage'

const ASPECT_RATIO = 2.7
/** A tile grows until the next one fits beside it. */
const MAX_WIDTH = 260
const SIZE = { width: MAX_WIDTH, height: MAX_WIDTH / ASPECT_RATIO }

export type Tile = NonNullable<ReturnType<typeof useContentfulResourceByCodename>['resources']>[number]

/** Its words are part of the picture; those who can't see it hear the name that editors gave the tile. */
function getLabel({ key, reference }: Tile) {
  if (isGamesLayout(reference)) return reference.label ?? key
  return (isCallToAction(reference) && reference.buttonText) || key
}

/** Without a tile it holds the place of one. */
export function ExploreGamesTile({ tile, onPress }: { tile?: Tile; onPress: () => void }) {
  const uri = useContentfulImage(tile?.asset?.url, SIZE)
  if (!tile) return <View style={[styles.tile, styles.awaited]} />
  return (
    <Card aria-label={getLabel(tile) ?? undefined} onPress={onPress} style={styles.tile}>
      <Image {...SIZE} source={{ uri }} style={styles.picture} />
    </Card>
  )
}

const styles = StyleSheet.create(({ placeholder, radius }) => ({
  tile: { aspectRatio: ASPECT_RATIO },
  awaited: { borderRadius: radius.brand, backgroundColor: placeholder },
  picture: { width: '100%', height: '100%' },
}))
