import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { PermissionPreferenceCardContent } from '@/common/permissions/PermissionPreferenceCardContent'
import { Card } from '@/design-system/components/Card'

/** One feature with the player's opt-in; cards of a row are equally high. */
export const PermissionCard = (props: ComponentProps<typeof PermissionPreferenceCardContent>) => (
  <Card style={styles.card}>
    <PermissionPreferenceCardContent imageContainerStyle={styles.picture} {...props} />
  </Card>
)

const styles = StyleSheet.create(({ spacing }) => ({
  card: { flex: 1 },
  // It reaches the edges of the card.
  picture: { marginHorizontal: -spacing.gridSize(2) },
}))
