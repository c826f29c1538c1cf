import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { IconButton } from '@/design-system/atoms/IconButton'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'

/** A heading with a button that explains it. */
export const InfoHeader = ({ header, onPressInfo }: { header: string; onPressInfo: () => void }) => (
  <View style={styles.row}>
    <Typography.Display3 role="heading" style={styles.header}>
      {header}
    </Typography.Display3>
    <IconButton source={IconSource.Info} accessibilityLabel={header} onPress={onPressInfo} style={styles.button} />
  </View>
)

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: gridSize() },
  header: { flexShrink: 1, fontWeight: 'bold' },
  button: { padding: 0 },
}))
