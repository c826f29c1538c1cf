import { isSameDay } from 'date-fns/isSameDay'
import type { TransactionHistoryItem } from '@/store/operations/transactions'

/** What every entry of a history tells: when it was, what it changed, and the totals after it. */
export type HistoryEntry = Omit<TransactionHistoryItem, 'type'>

/**
 * Tells entries apart when a later page repeats some. Ids alone are not unique, so all figures are compared too:
 * otherwise a movement of money could be left out.
 */
export const getEntryId = ({ id, timestamp, balance, totalBalance, bonus, totalBonus }: HistoryEntry) =>
  [id, timestamp, balance, totalBalance, bonus, totalBonus].join('/')

/** The entries that begin a day. */
export const findDayStarts = <Entry extends HistoryEntry>(entries: readonly Entry[] = []) =>
  new Set(
    entries.filter(
      (entry, index) => !index || !isSameDay(entry.timestamp * 1000, entries[index - 1]!.timestamp * 1000),
    ),
  )
