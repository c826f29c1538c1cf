import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'

/** What a sheet with a deposit form is about. */
export const DepositSheetHeader = ({ title, description }: { title: string; description: string }) => (
  <View style={styles.header}>
    <Typography.Display3 role="heading" style={styles.title}>
      {title}
    </Typography.Display3>
    <Typography.Display6 style={styles.description}>{description}</Typography.Display6>
  </View>
)

const styles = StyleSheet.create(({ opacity, spacing: { gridSize } }) => ({
  header: { gap: gridSize() },
  title: { fontWeight: 'bold', textAlign: 'center' },
  description: { textAlign: 'center', opacity: opacity.default / 100 },
}))
