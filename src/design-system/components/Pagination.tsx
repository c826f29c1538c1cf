import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { IconButton } from '@/design-system/atoms/IconButton'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'

type PaginationProps = {
  /** Counts from 0. */
  current: number
  total: number
  /** Stands between the page and the number of pages. */
  textDivider: string
  onChange: (index: number) => void
  style?: StyleProp<ViewStyle>
}

export function Pagination({ current, total, textDivider, onChange, style }: PaginationProps) {
  const { t } = useTranslation()
  return (
    <View style={[styles.row, style]}>
      <IconButton
        source={IconSource.CaretLeft}
        accessibilityLabel={t('common.controls.previousPage')}
        disabled={current <= 0}
        onPress={() => onChange(current - 1)}
        style={styles.button}
      />
      <View style={styles.counter}>
        <View style={styles.page}>
          <Typography.Display6 style={[styles.text, styles.pageText]}>{current + 1}</Typography.Display6>
        </View>
        <Typography.Display6 style={styles.text}>{textDivider}</Typography.Display6>
        <Typography.Display6 style={styles.text}>{total}</Typography.Display6>
      </View>
      <IconButton
        source={IconSource.CaretRight}
        accessibilityLabel={t('common.controls.nextPage')}
        disabled={current >= total - 1}
        onPress={() => onChange(current + 1)}
        style={styles.button}
      />
    </View>
  )
}

const styles = StyleSheet.create(({ color: { surface }, radius, spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', justifyContent: 'center', paddingBottom: gridSize() },
  button: { marginHorizontal: gridSize() },
  counter: { flexDirection: 'row', alignItems: 'center', gap: gridSize(2) },
  page: {
    paddingHorizontal: gridSize(1.5),
    paddingVertical: gridSize(),
    borderRadius: radius.button,
    backgroundColor: surface['error-primary'],
  },
  text: { fontWeight: 'bold' },
  pageText: { color: surface['white-constant'] },
}))
