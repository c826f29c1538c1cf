import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'

/** Holds the place of a name to pick. */
export const FilterOptionContentLoader = () => (
  <View style={styles.row}>
    <View style={styles.title} />
    <View style={styles.box} />
  </View>
)

const styles = StyleSheet.create(({ placeholder, radius, spacing: { gridSize }, typography }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: typography.display6.lineHeight + gridSize(3),
    paddingHorizontal: gridSize(2),
  },
  title: { width: gridSize(15), height: gridSize(2), borderRadius: radius.sm, backgroundColor: placeholder },
  box: { width: gridSize(2) + 2, height: gridSize(2) + 2, borderRadius: radius.sm, backgroundColor: placeholder },
}))
