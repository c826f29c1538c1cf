import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'

/** Keeps a block of a full-width page off the edges of the screen. */
export const useSideMargins = () => styles.margins(useSafeAreaInsets())

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  margins: ({ left, right }: EdgeInsets) => ({ marginLeft: gridSize(2) + left, marginRight: gridSize(2) + right }),
}))
