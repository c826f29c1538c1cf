import type { ReactElement } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { HorizontalCardsList } from '@/common/layout/HorizontalCardsList'
import { HorizontalListHeader } from '@/common/layout/HorizontalListHeader'
import { type AssetFragment, useThemedIcon } from '@/core/contentful'
import type { ImageCardLook } from '@/features/games/grids/ImageCard'
import { ImageCardContentLoader } from '@/features/games/grids/ImageCardContentLoader'

const WIDTH = 130
/** These lists change rarely. */
export const SLIDER_READ = { staleTime: 1_000_000 }

type Icon = AssetFragment | null
type ImageCardsSliderProps<Item> = {
  config: { name: string | null; variant: string | null; icon: Icon; iconLight: Icon; iconDark: Icon }
  /** With an empty entry for each one that is still loading. */
  items: readonly (Item | undefined)[]
  getKey: (item: Item) => string | undefined
  renderCard: (item: Item, look: Omit<ImageCardLook, 'onPress'>) => ReactElement
  openAll: () => void
  style?: StyleProp<ViewStyle>
}

/** A row of categories, studios or themes; without any there is no row. */
export function ImageCardsSlider<Item>({
  config,
  items,
  getKey,
  renderCard,
  openAll,
  style,
}: ImageCardsSliderProps<Item>) {
  const icon = useThemedIcon(config)
  const look = { width: WIDTH, variant: config.variant, style: styles.card }
  if (!items.length) return null

  return (
    <View style={style}>
      <HorizontalListHeader header={config.name ?? ''} icon={icon} onPress={openAll} />
      <HorizontalCardsList
        data={items}
        keyExtractor={(item: Item | undefined, index: number) => `${index}-${item && getKey(item)}`}
        getItemType={(item: Item | undefined) => (item ? 'card' : 'placeholder')}
        renderItem={({ item }: { item: Item | undefined }) =>
          item ? renderCard(item, look) : <ImageCardContentLoader {...look} />
        }
      />
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({ card: { marginHorizontal: gridSize() } }))
