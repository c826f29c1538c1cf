import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { GameV2 } from '@/store/operations/games'
import { GameCardBadge } from './GameCardBadge'
import { GameCardStudioLogo } from './GameCardStudioLogo'
import { useGameCardBadgeLabel } from './useGameCardBadgeLabel'

export function GameCardStudioBadgeRow({ game, hideBadge }: { game: GameV2; hideBadge: boolean }) {
  const hasBadge = !!useGameCardBadgeLabel(game) && !hideBadge
  return (
    <View style={styles.row}>
      <GameCardStudioLogo gameStudio={game.gameStudio} hasAdjacentBadge={hasBadge} />
      {hasBadge && <GameCardBadge game={game} containerStyle={styles.badge} />}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { position: 'absolute', top: 0, left: 0, right: 0, flexDirection: 'row', pointerEvents: 'none' },
  badge: {
    position: 'relative',
    right: 0,
    flexShrink: 1,
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
    borderBottomLeftRadius: 0,
  },
})
