import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { BalanceLinesContentLoader } from '../BalanceLines'
import { Bar } from '../Bar'

/** Holds the place of a transaction on its way. */
export const TransactionListItemContentLoader = ({ isBonusesEnabled }: { isBonusesEnabled: boolean }) => (
  <View style={styles.item}>
    <View style={styles.head}>
      <Bar width="50%" typeStyle="Display6" />
      <Bar width="25%" typeStyle="Subtitle2" />
    </View>
    <BalanceLinesContentLoader isBonusesEnabled={isBonusesEnabled} />
  </View>
)

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  item: { paddingVertical: gridSize(1.5), gap: gridSize(0.5) },
  head: { flexDirection: 'row', justifyContent: 'space-between' },
}))
