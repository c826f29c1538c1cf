import { StyleSheet } from 'react-native-unistyles'
import { formatDate } from '@/base/format/formatDate'
import { Pressable } from '@/design-system/atoms/Pressable'
import { Typography } from '@/design-system/atoms/Typography'
import { useLocale } from '@/i18n/useLocale'
import type { HistoryRange } from './period'

/** Keeps a history's range in sight once its fields have scrolled away, and leads back to them. */
export function PinnedRange({ startDate, endDate, onPress }: HistoryRange & { onPress: () => void }) {
  const { code } = useLocale()
  const [start, end] = [startDate, endDate].map(date => formatDate(date, code))
  return (
    <Pressable role="button" onPress={onPress} style={styles.bar}>
      <Typography.Subtitle1 style={styles.text}>{`${start} – ${end}`}</Typography.Subtitle1>
    </Pressable>
  )
}

const styles = StyleSheet.create(({ color, shadows, spacing: { gridSize } }) => ({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: gridSize(5),
    backgroundColor: color.surface['main-primary'],
    ...shadows.default,
  },
  text: { fontWeight: 'bold' },
}))
