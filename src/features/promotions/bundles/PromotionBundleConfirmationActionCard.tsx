import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { Card } from '@/design-system/components/Card'
import type { ActionBundleAction } from '@/store/operations/action-bundles'
import { PromotionBundleReward } from './PromotionBundleReward'

type PromotionBundleConfirmationActionCardProps = { action: ActionBundleAction; children?: ReactNode }

/** A chosen reward, with what can be done with it below. */
export const PromotionBundleConfirmationActionCard = ({
  action,
  children,
}: PromotionBundleConfirmationActionCardProps) => (
  <Card enableGutters contentContainerStyle={styles.content}>
    <PromotionBundleReward action={action} />
    {children}
  </Card>
)

const styles = StyleSheet.create(({ spacing }) => ({ content: { gap: spacing.gridSize(1.5) } }))
