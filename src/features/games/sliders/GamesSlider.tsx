import type { StyleProp, ViewStyle } from 'react-native'
import { useGames } from '@/common/games/useGames'
import type { GamesSliderFragment } from '@/core/contentful/documents/sliders'
import { isSupportedGamesTemplate } from '@/core/contentful/guards'
import { useAuthStore } from '@/login/useAuthStore'
import type { GetGamesV2Params } from '@/store/operations/games'
import { GamesSliderList } from './GamesSliderList'
import { RecentGamesSlider } from './RecentGamesSlider'
import { useSliderLook } from './useSliderLook'

type GamesSliderProps = {
  config: GamesSliderFragment
  params: GetGamesV2Params
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

/** A row of games that editors have put together; without games there is no row. */
export function GamesSlider({ config, params, onPress, style }: GamesSliderProps) {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const look = useSliderLook(config)
  const isSupported = isSupportedGamesTemplate(config.template)
  const isRecent = config.gamesType === 'RecentGames'
  const { games, fetchMore } = useGames(params, { staleTime: 1_000_000, enabled: isSupported && !isRecent })

  if (!isSupported) return null
  if (isRecent) return isLoggedIn && <RecentGamesSlider config={config} />
  return (
    games.length > 0 && (
      <GamesSliderList {...look} games={games} onPress={onPress} onEndReached={fetchMore} style={style} />
    )
  )
}
