import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { Card } from '@/design-system/components/Card'
import { List } from '@/design-system/components/List'

/** A titled group of the menu's rows. */
export const GameMenuCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <Card enableGutters contentContainerStyle={styles.card}>
    <Card.Title>{title}</Card.Title>
    <List>{children}</List>
  </Card>
)

// The last row has a space of its own.
const styles = StyleSheet.create(({ spacing }) => ({ card: { paddingBottom: spacing.gridSize(0.5) } }))
