import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import { formatDateTime } from '@/base/format/formatDateTime'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Text } from '@/design-system/atoms/Text'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetDetailedOperatorJackpotHistory } from '@/store/api/operator-jackpots'
import type { OperatorJackpotInstance } from '@/store/operations/operator-jackpots'
import { runningDigits } from '@/theme/typography'

const LATEST = { winTimestampOrder: 'descending', pageSize: 10 } as const

type JackpotInstanceWinnersProps = { jackpot: OperatorJackpotInstance; isOpen: boolean }

/** Who has won this jackpot before. Nothing is read for a tile that nobody opens. */
export function JackpotInstanceWinners({ jackpot: { configId }, isOpen }: JackpotInstanceWinnersProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { code } = useLocale()
  const white = useUnistyles().theme.color['white-constant']
  const { data, isError } = useGetDetailedOperatorJackpotHistory(configId, LATEST, {
    query: { enabled: isOpen, staleTime: 100_000 },
  })

  if (!data && !isError) return <ActivityIndicator size="small" color={white} style={styles.spinner} />
  const winners = data?.detailedOperatorJackpotInstances ?? []
  if (!winners.length) {
    return (
      <Text.Caption style={[styles.text, styles.note]}>
        {data ? t('games.operatorJackpot.winnersEmptyStateTitle') : t('common.somethingWentWrongErrorMessage')}
      </Text.Caption>
    )
  }
  return (
    <View>
      {winners.map(({ id, winner, value, finishTimestamp = 0 }, index) => (
        <View key={id} style={[styles.row, index > 0 && styles.line]}>
          <Text.Caption numberOfLines={1} style={[styles.text, styles.name]}>
            {winner?.displayName}
          </Text.Caption>
          <Text.Caption style={[styles.text, styles.figure]}>{format(value, appLanguage)}</Text.Caption>
          <Text.Caption style={[styles.text, styles.figure]}>
            {formatDateTime(finishTimestamp * 1000, code, { year: undefined })}
          </Text.Caption>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  spinner: { flex: 1, backgroundColor: 'transparent' },
  text: { color: color['white-constant'] },
  note: { flex: 1, textAlign: 'center', textAlignVertical: 'center' },
  // Ten of them fill the panel.
  row: { flexDirection: 'row', alignItems: 'center', gap: gridSize(), height: 21 },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: color['white-constant'] },
  // Names give way before amounts and times do.
  name: { flex: 1 },
  figure: { flexShrink: 0, ...runningDigits },
}))
