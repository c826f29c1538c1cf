import { type DimensionValue, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'

type TextBarProps = { font: { fontSize: number; lineHeight: number }; width?: DimensionValue }

/** Stands for a line of text that is still to come, in the room of that line. */
export const TextBar = ({ font: { fontSize, lineHeight }, width = '100%' }: TextBarProps) => (
  <View style={[styles.bar, { width, height: fontSize, marginVertical: (lineHeight - fontSize) / 2 }]} />
)

const styles = StyleSheet.create(({ placeholder, radius }) => ({
  bar: { borderRadius: radius.sm, backgroundColor: placeholder },
}))
