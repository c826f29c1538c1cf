import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'

/** Holds the place of a figure that is still being read. */
export const GameInfoItemContentLoader = () => <View style={styles.item} />

const styles = StyleSheet.create(({ placeholder, radius, spacing: { gridSize }, typography }) => ({
  item: {
    width: gridSize(10),
    height: typography.subtitle2.lineHeight + gridSize(),
    borderRadius: radius.stamp,
    backgroundColor: placeholder,
  },
}))
