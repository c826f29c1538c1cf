import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'

/** The space between the rows of a list without card spacing. */
export function Gap() {
  return <View style={styles.gap} />
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({ gap: { width: gridSize(2), height: gridSize(2) } }))
