import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { BalanceLinesContentLoader } from '../BalanceLines'
import { Bar } from '../Bar'

/** Holds the place of an activity on its way. */
export const GameplayListItemContentLoader = ({ isBonusesEnabled }: { isBonusesEnabled: boolean }) => (
  <View style={styles.item}>
    <View style={styles.head}>
      <View style={styles.texts}>
        <Bar width="70%" typeStyle="Display6" />
        <Bar width="45%" typeStyle="Subtitle2" />
      </View>
      <View style={styles.button} />
    </View>
    <BalanceLinesContentLoader isBonusesEnabled={isBonusesEnabled} />
  </View>
)

const styles = StyleSheet.create(({ placeholder, radius, spacing: { gridSize } }) => ({
  item: { paddingVertical: gridSize(1.5), gap: gridSize(0.5) },
  head: { flexDirection: 'row', gap: gridSize(2) },
  texts: { flex: 1, gap: gridSize(0.5) },
  button: { width: '30%', height: gridSize(3.5), borderRadius: radius.button, backgroundColor: placeholder },
}))
