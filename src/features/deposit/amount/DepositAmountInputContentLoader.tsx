import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { BORDER_WIDTH, INPUT_FONT_STYLE, INPUT_PADDING_GRIDSIZE } from '@/design-system/hooks/useInputStyle'
import { DepositAmountGrid } from './DepositAmountGrid'

export const DepositAmountInputContentLoader = () => (
  <View style={styles.container}>
    <DepositAmountGrid>
      {Array.from({ length: 6 }, (_, index) => (
        <View key={index} style={styles.pill} />
      ))}
    </DepositAmountGrid>
    <View style={styles.row}>
      <View style={styles.button} />
      <View style={styles.input} />
      <View style={styles.button} />
    </View>
  </View>
)

const styles = StyleSheet.create(({ placeholder, radius, spacing: { gridSize } }) => {
  const backgroundColor = placeholder
  return {
    container: { gap: gridSize(2) },
    pill: { height: gridSize(5), borderRadius: radius.button, backgroundColor },
    row: { flexDirection: 'row', alignItems: 'center', gap: gridSize() },
    button: { width: gridSize(5), height: gridSize(5), borderRadius: radius.full, backgroundColor },
    input: {
      flex: 1,
      height: 2 * (gridSize(INPUT_PADDING_GRIDSIZE) + BORDER_WIDTH) + INPUT_FONT_STYLE.lineHeight,
      borderRadius: radius.brand,
      backgroundColor,
    },
  }
})
