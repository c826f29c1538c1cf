import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import { withColon } from '@/base/format/withColon'
import { Divider } from '@/design-system/atoms/Divider'
import { Typography } from '@/design-system/atoms/Typography'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { runningDigits } from '@/theme/typography'
import { Bar } from './Bar'
import type { HistoryEntry } from './entries'

/** What an entry changed and the totals after it, in columns that line up from row to row. */
export function BalanceLines({ entry, isBonusesEnabled }: { entry: HistoryEntry; isBonusesEnabled: boolean }) {
  const { t } = useTranslation()
  const { balance, totalBalance, bonus, totalBonus } = entry
  return (
    <View>
      <AmountsLine label={t('profile.history.transactionItemBalance')} change={balance} total={totalBalance} />
      {isBonusesEnabled && (
        <AmountsLine label={t('profile.history.transactionItemBonus')} change={bonus} total={totalBonus} />
      )}
    </View>
  )
}

/** Holds their place while entries are on their way. */
export const BalanceLinesContentLoader = ({ isBonusesEnabled }: { isBonusesEnabled: boolean }) => (
  <View>
    {Array.from({ length: isBonusesEnabled ? 2 : 1 }, (_, index) => (
      <Line key={index} change={<Bar width={56} />} total={<Bar width={64} />} />
    ))}
  </View>
)

function AmountsLine({ label, change, total }: { label: string; change: number; total: number }) {
  const { appLanguage } = useAppLanguage()
  return (
    <Line
      label={withColon(label, appLanguage)}
      change={
        <Typography.Subtitle1 style={[styles.amount, change > 0 && styles.gain]}>
          {format(change, appLanguage)}
        </Typography.Subtitle1>
      }
      total={<Typography.Subtitle1 style={styles.amount}>{format(total, appLanguage)}</Typography.Subtitle1>}
    />
  )
}

const Line = ({ label, change, total }: { label?: string; change: ReactNode; total: ReactNode }) => (
  <View style={styles.line}>
    <Typography.Subtitle1 type="secondary" numberOfLines={1} style={styles.label}>
      {label}
    </Typography.Subtitle1>
    <View style={styles.change}>{change}</View>
    <Divider direction="vertical" style={styles.divider} />
    <View style={styles.total}>{total}</View>
  </View>
)

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  line: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1 },
  change: { minWidth: gridSize(10), alignItems: 'flex-end' },
  divider: { height: gridSize(1.5), marginHorizontal: gridSize() },
  total: { minWidth: gridSize(10), alignItems: 'flex-end' },
  amount: runningDigits,
  gain: { color: color.text['success-primary'] },
}))
