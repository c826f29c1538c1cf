import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { EVerificationStatus } from '@/base/enums'
import { VerificationBadge } from '@/common/account/VerificationBadge'
import { Typography } from '@/design-system/atoms/Typography'

/** Where a verification stands, above what can be done about it. */
export const VerificationStatusRow = ({ label, status }: { label: string; status?: EVerificationStatus }) => (
  <View style={styles.row}>
    <Typography.Subtitle1>{label}</Typography.Subtitle1>
    <VerificationBadge status={status} />
  </View>
)

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: gridSize() },
}))
