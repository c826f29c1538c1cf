import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { Checkbox } from '@/design-system/atoms/Checkbox'
import { ListItem } from '@/design-system/components/ListItem'

type CheckboxListItemProps = {
  isChecked: boolean
  /** Without it the row can't be pressed. */
  onToggle?: () => void
  label?: string
  children: ReactNode
}

/** A row with a box at its end; a press anywhere on it counts. */
export const CheckboxListItem = ({ isChecked, onToggle, label, children }: CheckboxListItemProps) => (
  <ListItem role="checkbox" aria-checked={isChecked} aria-label={label} disabled={!onToggle} onPress={onToggle}>
    {children}
    <Checkbox value={isChecked} style={styles.box} />
  </ListItem>
)

const styles = StyleSheet.create({ box: { pointerEvents: 'none' } })
