import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'

type TournamentRankingLineProps = {
  /** The game of the score: empty in a row without a game, left out if the whole leaderboard has none. */
  game?: ReactNode
  position: ReactNode
  participant: ReactNode
  prize: ReactNode
  style?: StyleProp<ViewStyle>
}

/** The columns that the header, the rows and the placeholders of a leaderboard share. */
export const TournamentRankingLine = ({ game, position, participant, prize, style }: TournamentRankingLineProps) => (
  <View style={[styles.line, style]}>
    {game !== undefined && <View style={styles.game}>{game}</View>}
    <View style={styles.position}>{position}</View>
    <View style={styles.participant}>{participant}</View>
    <View style={styles.prize}>{prize}</View>
  </View>
)

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gridSize(0.5),
    paddingHorizontal: gridSize(),
    paddingVertical: gridSize(0.5),
  },
  game: { width: 36 },
  // A place cut short would be another one.
  position: { flexShrink: 0, alignItems: 'center', minWidth: 44 },
  participant: { flex: 1 },
  // A prize may be a thing and an amount.
  prize: { flex: 1.25, alignItems: 'flex-end' },
}))
