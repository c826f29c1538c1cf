import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Stamp } from '@/design-system/atoms/Stamp'
import type { GameV2 } from '@/store/operations/games'
import { useGameCardBadgeLabel } from './useGameCardBadgeLabel'

export function GameCardBadge({ game, containerStyle }: { game: GameV2; containerStyle?: StyleProp<ViewStyle> }) {
  const label = useGameCardBadgeLabel(game)
  return label ? <Stamp label={label} containerStyle={[styles.badge, containerStyle]} /> : null
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  badge: { position: 'absolute', top: 0, right: gridSize(2) },
}))
