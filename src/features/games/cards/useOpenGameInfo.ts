import { useNavigation } from '@react-navigation/native'
import type { GameV2 } from '@/store/operations/games'

/** Opens the sheet from which a game is started. */
export function useOpenGameInfo(game: GameV2, hideDemo?: boolean) {
  const navigation = useNavigation()
  return () => navigation.navigate('GameInfoFormSheet', { game, hideDemo })
}
