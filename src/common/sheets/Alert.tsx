import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ButtonColumn } from '@/common/layout/ButtonColumn'
import { useKeepOpen } from '@/core/screens/useKeepOpen'
import { Button } from '@/design-system/atoms/Button'
import { Typography } from '@/design-system/atoms/Typography'
import { useAnnouncement } from '@/design-system/hooks/useAnnouncement'

type AlertProps = {
  title: string
  description?: string
  children?: ReactNode
  confirmButtonText?: string
  onPressConfirm?: () => unknown
  cancelButtonText?: string
  onPressCancel?: () => unknown
  /** An answer is under way, so that it is too late to cancel. */
  isLoading?: boolean
  /** The answer goes out only once the question has closed, and until then it can be cancelled. */
  isRevocable?: boolean
}

/** A question and its answers, inside a form sheet. A button shows only with both its text and its action. */
export function Alert({
  title,
  description,
  children,
  confirmButtonText,
  onPressConfirm,
  cancelButtonText,
  onPressCancel,
  isLoading = false,
  isRevocable = false,
}: AlertProps) {
  const isDecided = isLoading && !isRevocable
  useKeepOpen(isDecided)
  useAnnouncement(description)
  return (
    <View style={styles.alert}>
      <View style={styles.texts}>
        <Typography.Display3 role="heading" style={styles.title}>
          {title}
        </Typography.Display3>
        {!!description && <Typography.Display6 style={styles.description}>{description}</Typography.Display6>}
        {children}
      </View>
      <ButtonColumn>
        {!!confirmButtonText && onPressConfirm && (
          <Button title={confirmButtonText} loading={isLoading} onPress={() => onPressConfirm()} />
        )}
        {!!cancelButtonText && onPressCancel && (
          <Button type="secondary" title={cancelButtonText} disabled={isDecided} onPress={() => onPressCancel()} />
        )}
      </ButtonColumn>
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  alert: { gap: gridSize(2), paddingBottom: gridSize(2) },
  texts: { gap: gridSize(1.5) },
  title: { fontWeight: 'bold', textAlign: 'center' },
  description: { textAlign: 'center' },
}))
