import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'

/** Has the shape of the fields that are on their way. */
export const BoostWinDetailsScreenContentLoader = () => (
  <View accessible aria-busy style={styles.fields}>
    {['payout', 'type', 'payoutType', 'activated', 'paidOut'].map(field => (
      <View key={field} style={styles.field}>
        <View style={[styles.bar, styles.label]} />
        <View style={[styles.bar, styles.value]} />
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create(({ placeholder, radius, spacing: { gridSize } }) => ({
  fields: { gap: gridSize(2) },
  field: { gap: gridSize(0.5) },
  bar: { height: gridSize(2.5), borderRadius: radius.sm, backgroundColor: placeholder },
  label: { width: '30%' },
  value: { width: '60%' },
}))
