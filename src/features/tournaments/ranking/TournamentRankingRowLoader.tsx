import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { TournamentRankingLine } from './TournamentRankingLine'

/** A place on the leaderboard that is still on its way. */
export const TournamentRankingRowLoader = ({ hasGameColumn }: { hasGameColumn: boolean }) => (
  <TournamentRankingLine
    game={hasGameColumn ? <View style={[styles.block, styles.game]} /> : undefined}
    position={<View style={[styles.block, styles.position]} />}
    participant={<View style={[styles.block, styles.participant]} />}
    prize={
      <>
        <View style={[styles.block, styles.prize]} />
        <View style={[styles.block, styles.score]} />
      </>
    }
    style={styles.row}
  />
)

const styles = StyleSheet.create(({ placeholder, radius, spacing: { gridSize } }) => ({
  row: { minHeight: gridSize(6) },
  block: { height: 14, borderRadius: radius.sm, backgroundColor: placeholder },
  game: { height: 36 },
  position: { width: 12 },
  participant: { width: '70%' },
  prize: { width: '80%', height: 16 },
  score: { width: '50%', height: 12, marginTop: gridSize(0.5) },
}))
