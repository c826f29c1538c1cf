import { useNavigation } from '@react-navigation/native'
import type { GamesSliderFragment } from '@/core/contentful/documents/sliders'
import { useRecentGamesParams } from '@/core/contentful/useListParameters'
import { GamesSliderList } from './GamesSliderList'
import { useRecentGames } from './useRecentGames'
import { useSliderLook } from './useSliderLook'

/** A row of the games that the player has played last. */
export function RecentGamesSlider({ config }: { config: GamesSliderFragment }) {
  const navigation = useNavigation()
  const look = useSliderLook(config)
  const params = useRecentGamesParams(config)
  const { games, fetchMore } = useRecentGames(params)

  const openAll = () =>
    navigation.navigate('RecentGamesGrid', { title: look.header, params, variant: config.variant ?? undefined })

  return games.length > 0 && <GamesSliderList {...look} games={games} onPress={openAll} onEndReached={fetchMore} />
}
