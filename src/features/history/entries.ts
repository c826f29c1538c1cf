import { isSameDay } from 'date-fns/isSameDay'
import type { TransactionHistoryItem } from '@/store/operations/transactions'

/** What every entry of a history tells: when it was, what it changed, and the totals after it. */
export type HistoryEntry = Omit<TransactionHistoryItem, 'type'>

/**
 * Ids alone may repeat, and no movement of money may be lost by that: an entry counts as one that a later page repeats
 * only if it is the same in all its figures.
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
