import { type DimensionValue, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { FontStylesV2, type TypeStyle } from '@/theme'

/** Keeps the bars of neighbouring lines apart. */
const GAP = 2

/** Stands for a text that is on its way. */
export const Bar = ({ width, typeStyle = 'Subtitle1' }: { width: DimensionValue; typeStyle?: TypeStyle }) => (
  <View style={[styles.bar, { width, height: FontStylesV2[typeStyle].lineHeight - 2 * GAP }]} />
)

const styles = StyleSheet.create(({ placeholder, radius }) => ({
  bar: { marginVertical: GAP, borderRadius: radius.sm, backgroundColor: placeholder },
}))
