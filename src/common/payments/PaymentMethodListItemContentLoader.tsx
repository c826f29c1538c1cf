import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { FontStylesV2 } from '@/theme'

/** The row of a payment method that is on its way. */
export const PaymentMethodListItemContentLoader = () => (
  <View style={styles.row}>
    <View style={[styles.bar, styles.logo]} />
    <View style={[styles.bar, styles.name]} />
  </View>
)

const styles = StyleSheet.create(({ placeholder, radius, spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: gridSize(2), minHeight: gridSize(8) },
  bar: { borderRadius: radius.sm, backgroundColor: placeholder },
  logo: { width: gridSize(5), height: gridSize(5) },
  name: { width: '45%', height: FontStylesV2.Display6.lineHeight },
}))
