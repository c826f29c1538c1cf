import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { BUTTON_HEIGHT_GRIDSIZE } from '@/design-system/atoms/Button'
import { Card } from '@/design-system/components/Card'
import { FontStylesV2 } from '@/theme'
import { DepositAmountInputContentLoader } from '../amount/DepositAmountInputContentLoader'

/** Has the shape of the form that repeats the last deposit. */
export const LowBalanceDepositContentLoader = () => (
  <View style={styles.form}>
    <Card enableGutters contentContainerStyle={styles.card}>
      <View style={[styles.bar, styles.title]} />
      <View style={[styles.bar, styles.logo]} />
    </Card>
    <Card enableGutters contentContainerStyle={styles.card}>
      <View style={[styles.bar, styles.title]} />
      <DepositAmountInputContentLoader />
    </Card>
    <View style={[styles.bar, styles.button]} />
  </View>
)

const styles = StyleSheet.create(({ placeholder, radius, spacing: { gridSize } }) => ({
  form: { gap: gridSize(2) },
  card: { gap: gridSize() },
  bar: { borderRadius: radius.sm, backgroundColor: placeholder },
  title: { width: '40%', height: FontStylesV2.Subtitle1.lineHeight },
  logo: { width: gridSize(16), height: gridSize(5) },
  button: { height: gridSize(BUTTON_HEIGHT_GRIDSIZE), borderRadius: radius.button },
}))
