import { StyleSheet } from 'react-native-unistyles'
import { Button } from '@/design-system/atoms/Button'
import { Note } from '@/design-system/components/Note'
import type { StatusVariant } from '@/design-system/StatusVariant'

/** Above a method list, where the player may go on, notes inform; where they stop a deposit they are errors. */
export type NoteVariant = 'info' | 'error'

type DepositNoteProps = {
  variant: StatusVariant
  title?: string
  description: string
  /** Without a text there is no button. */
  button?: string
  isLoading?: boolean
  onPress?: () => void
}

/** Something that stands in the way of a deposit, with the way to do something about it. */
export const DepositNote = ({ variant, title, description, button, isLoading, onPress }: DepositNoteProps) => (
  <Note variant={variant} title={title} titleNumberOfLines={2} description={description}>
    {!!button && (
      <Button mini color={variant} title={button} loading={isLoading} onPress={onPress} style={styles.button} />
    )}
  </Note>
)

const styles = StyleSheet.create({ button: { alignSelf: 'flex-start' } })
