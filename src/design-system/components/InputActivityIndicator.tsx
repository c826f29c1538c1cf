import { ActivityIndicator } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { INPUT_FONT_STYLE, INPUT_PADDING_GRIDSIZE } from '@/design-system/hooks/useInputStyle'
import { useTranslation } from '@/i18n/useTranslation'

const SIZE_GRIDSIZE = 2.5

/** The spinner at the end of a field's first line. */
export function InputActivityIndicator({ loading = false }: { loading?: boolean }) {
  const { t } = useTranslation()
  const { color, spacing } = useUnistyles().theme
  if (!loading) return null
  return (
    <ActivityIndicator
      aria-busy
      aria-label={t('common.controls.loading')}
      size={spacing.gridSize(SIZE_GRIDSIZE)}
      color={color.icon.primary}
      style={styles.spinner}
    />
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  spinner: {
    position: 'absolute',
    zIndex: 1,
    right: gridSize(1.5),
    top: gridSize(INPUT_PADDING_GRIDSIZE) + (INPUT_FONT_STYLE.lineHeight - gridSize(SIZE_GRIDSIZE)) / 2,
  },
}))
