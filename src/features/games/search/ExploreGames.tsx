import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { useContentfulLink } from '@/common/content/useContentfulLink'
import { isCallToAction, isGamesLayout, ResourceType, useContentfulResourceByCodename } from '@/core/contentful'
import { toItems } from '@/core/reading/toItems'
import { Grid } from '@/design-system/components/Grid'
import { useTranslation } from '@/i18n/useTranslation'
import { ExploreGamesTile, type Tile } from './ExploreGamesTile'
import { toExploreParams } from './searchGamesParams'
import { SearchGamesTitle } from './SearchGamesTitle'
import { useSearchGamesParams } from './useSearchGamesParams'

const MIN_TILE_WIDTH = 130
/** As many as editors fill the page with. They keep the games below in their place. */
const AWAITED_TILES = 6

/** Tiles of the editors: each is a ready search or a link. */
export function ExploreGames() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const [, setParams] = useSearchGamesParams(navigation.dispatch)
  const openLink = useContentfulLink()
  const { gridSize } = useUnistyles().theme.spacing
  const { resources, isError } = useContentfulResourceByCodename({ codename: ResourceType.ExploreGames })
  const tiles = toItems({ data: resources, isError }, AWAITED_TILES)

  function open({ reference }: Tile) {
    if (isGamesLayout(reference)) setParams(toExploreParams(reference))
    else openLink(isCallToAction(reference) ? reference.link : undefined)
  }

  if (!tiles.length) return null
  return (
    <View style={styles.section}>
      <SearchGamesTitle>{t('games.search.exploreGamesTitle')}</SearchGamesTitle>
      <View style={styles.tiles}>
        <Grid minItemWidth={MIN_TILE_WIDTH} gap={gridSize()}>
          {tiles.map((tile, index) => (
            <ExploreGamesTile key={index} tile={tile} onPress={() => tile && open(tile)} />
          ))}
        </Grid>
      </View>
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  section: { marginBottom: gridSize(2) },
  tiles: { margin: gridSize() },
}))
