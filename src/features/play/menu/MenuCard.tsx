import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { Card } from '@/design-system/components/Card'
import { List } from '@/design-system/components/List'
import { ListItem } from '@/design-system/components/ListItem'
import type { IconSource } from '@/design-system/icons'

/** A titled group of the menu's rows. */
export const MenuCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <Card enableGutters contentContainerStyle={styles.card}>
    <Card.Title>{title}</Card.Title>
    <List>{children}</List>
  </Card>
)

type MenuRowProps = {
  testID: string
  icon: IconSource
  title: string
  /** How many things wait behind the row. */
  count?: number
  /** Whether it leads to another sheet. */
  hasChevron?: boolean
  onPress: () => void
}

export const MenuRow = ({ testID, icon, title, count, hasChevron, onPress }: MenuRowProps) => (
  <ListItem role="button" testID={testID} onPress={onPress}>
    <ListItem.IconSvg source={icon} />
    <ListItem.Content title={title} badge={count ? String(count) : undefined} />
    {hasChevron && <ListItem.Chevron />}
  </ListItem>
)

// The last row has a space of its own.
const styles = StyleSheet.create(({ spacing }) => ({ card: { paddingBottom: spacing.gridSize(0.5) } }))
