import { ActivityIndicator as NativeActivityIndicator, type ActivityIndicatorProps } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { useTranslation } from '@/i18n/useTranslation'

/** A spinner that fills its parent; a large one keeps room above and below. */
export function ActivityIndicator({ size = 'large', color, style, ...rest }: ActivityIndicatorProps) {
  const { t } = useTranslation()
  const { icon } = useUnistyles().theme.color

  return (
    <NativeActivityIndicator
      accessible
      aria-busy
      aria-label={t('common.controls.loading')}
      {...rest}
      size={size}
      color={color ?? icon.primary}
      style={[styles.spinner, size === 'large' && styles.large, style]}
    />
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  spinner: { flex: 1 },
  large: { paddingVertical: gridSize(12) },
}))
