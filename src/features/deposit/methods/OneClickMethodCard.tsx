import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Stamp } from '@/design-system/atoms/Stamp'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { IconSource } from '@/design-system/icons'
import type { DepositPaymentMethod } from '@/store/operations/deposits'
import { DepositMethodListItem } from './DepositMethodListItem'

type OneClickMethodCardProps = {
  title: string
  stamp: string
  depositMethod: DepositPaymentMethod
  onPress: () => void
}

/** The method that pays from a saved account, set apart from the others. */
export const OneClickMethodCard = ({ title, stamp, ...item }: OneClickMethodCardProps) => (
  <Card enableGutters contentContainerStyle={styles.card}>
    <View style={styles.header}>
      <IconSvg source={IconSource.Timer} size={20} />
      <Typography.Subtitle1 style={styles.title}>{title}</Typography.Subtitle1>
      <Stamp type="success" label={stamp} />
    </View>
    <DepositMethodListItem {...item} />
  </Card>
)

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  card: { paddingBottom: gridSize(0.5) },
  header: { flexDirection: 'row', alignItems: 'center', gap: gridSize(), marginBottom: gridSize() },
  title: { flexShrink: 1, fontWeight: 'bold' },
}))
