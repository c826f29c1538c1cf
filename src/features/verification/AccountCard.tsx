import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { EVerificationStatus } from '@/base/enums'
import { VerificationBadge } from '@/common/account/VerificationBadge'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'

/** What proves an account, below its name and state; both are missing until they are known. */
export const AccountCard = ({ name, status, children }: AccountCardProps) => (
  <Card enableGutters contentContainerStyle={styles.card}>
    {!!name && (
      <View style={styles.account}>
        <Typography.Display6 role="heading" style={styles.name}>
          {name}
        </Typography.Display6>
        <VerificationBadge status={status} />
      </View>
    )}
    {children}
  </Card>
)
type AccountCardProps = { name?: string; status?: EVerificationStatus; children: ReactNode }

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  card: { gap: gridSize(2) },
  account: { alignItems: 'flex-start', gap: gridSize() },
  name: { fontWeight: 'bold' },
}))
