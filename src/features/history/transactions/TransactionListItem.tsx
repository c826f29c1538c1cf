import { memo } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import type { TransactionHistoryItem } from '@/store/operations/transactions'
import { BalanceLines } from '../BalanceLines'
import { useGetTransactionLabel } from '../useGetTransactionLabel'

type TransactionListItemProps = { transaction: TransactionHistoryItem; isBonusesEnabled: boolean }

/** A movement of money: its kind and time, and what it changed. */
export const TransactionListItem = memo(function TransactionListItem({
  transaction,
  isBonusesEnabled,
}: TransactionListItemProps) {
  const formatMoment = useFormatMoment()
  const getLabel = useGetTransactionLabel()
  return (
    <View style={styles.item}>
      <View style={styles.head}>
        <Typography.Display6 style={styles.title}>{getLabel(transaction.type)}</Typography.Display6>
        <Typography.Subtitle2 type="secondary" style={styles.date}>
          {formatMoment(transaction.timestamp)}
        </Typography.Subtitle2>
      </View>
      <BalanceLines entry={transaction} isBonusesEnabled={isBonusesEnabled} />
    </View>
  )
})

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  item: { paddingVertical: gridSize(1.5), gap: gridSize(0.5) },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: gridSize(2) },
  title: { flex: 1, fontWeight: 'bold' },
  date: { marginTop: gridSize(0.5) },
}))
