import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Text } from '@/design-system/atoms/Text'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'

/** A file that has been uploaded before; its state stands at the end of the row. */
export function FilePickerStatus({ fileName, children }: { fileName?: string | null; children?: ReactNode }) {
  const { t } = useTranslation()
  return (
    <View style={styles.row}>
      <IconSvg source={IconSource.File} size={16} />
      <Text.Button numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
        {fileName ?? t('common.filePicker.screenshot')}
      </Text.Button>
      {children}
    </View>
  )
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gridSize(),
    minHeight: gridSize(6),
    marginBottom: gridSize(2),
    padding: gridSize(1.5),
    borderWidth: 1,
    borderColor: color.border.secondary,
    borderRadius: radius.button,
    backgroundColor: color.surface.secondary,
  },
  name: { flex: 1, textTransform: 'none' },
}))
