import type { ListRenderItemInfo } from '@shopify/flash-list'
import { memo } from 'react'
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { HorizontalCardsList } from '@/common/layout/HorizontalCardsList'
import { HorizontalListHeader } from '@/common/layout/HorizontalListHeader'
import type { AssetFragment } from '@/core/contentful/documents/shared'
import { useArrival } from '@/design-system/hooks/useArrival'
import { useContentfulImage } from '@/design-system/hooks/useContentfulImage'
import { GameCard } from '@/features/games/cards/GameCard'
import { keyExtractor } from '@/features/games/cards/gameCardList'
import type { GameV2 } from '@/store/operations/games'
import { GamesSliderBackground, type Spacing } from './GamesSliderBackground'
import { getRowHeight } from './getRowHeight'
import { getCellType, getVariantAt, type SliderCards } from './sliderCards'

type Item = GameV2 | undefined

type GamesSliderListProps = SliderCards & {
  /** With an empty entry for each one that is still loading. */
  games: Item[]
  header: string
  icon?: AssetFragment | null
  onPress: () => void
  onEndReached: () => void
  style?: StyleProp<ViewStyle>
  backgroundImage?: AssetFragment | null
  topSpacing?: Spacing
  bottomSpacing?: Spacing
}

/** A titled row of game cards, on a picture if there is one. */
export const GamesSliderList = memo(function GamesSliderList({
  games,
  size,
  template,
  repeatTemplate,
  hideBadge,
  header,
  icon,
  onPress,
  onEndReached,
  backgroundImage,
  ...spacing
}: GamesSliderListProps) {
  const windowWidth = useWindowDimensions().width
  const cards: SliderCards = { size, template, repeatTemplate, hideBadge }
  const picture = useContentfulImage(backgroundImage?.url, { width: windowWidth })
  const { hasArrived, onLoad } = useArrival(picture)
  const textStyle = hasArrived ? styles.onPicture : undefined

  return (
    <GamesSliderBackground {...spacing} picture={picture} onLoad={onLoad}>
      <HorizontalListHeader
        header={header}
        icon={icon}
        onPress={onPress}
        headerStyle={textStyle}
        buttonStyle={textStyle}
      />
      <View style={{ minHeight: getRowHeight(cards, games.length, windowWidth) }}>
        <HorizontalCardsList
          data={games}
          extraData={cards}
          renderItem={renderCell}
          keyExtractor={keyExtractor}
          getItemType={getCellType}
          onEndReached={onEndReached}
          onEndReachedThreshold={2}
        />
      </View>
    </GamesSliderBackground>
  )
})

const renderCell = ({ item, index, extraData }: ListRenderItemInfo<Item>) => (
  <GameCard
    game={item}
    number={index + 1}
    size={extraData.size}
    variant={getVariantAt(extraData, index)}
    hideBadge={extraData.hideBadge}
    style={styles.card}
  />
)

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  // A cell is as high as its row, a card is not.
  card: { alignSelf: 'flex-start', marginHorizontal: gridSize() },
  // Legible on any part of the picture.
  onPicture: { color: color['white-constant'], textShadowColor: color['dark-constant'], textShadowRadius: gridSize() },
}))
