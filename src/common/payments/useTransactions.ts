import { endOfDay } from 'date-fns/endOfDay'
import type { ETxType } from '@/base/enums'
import { getNow } from '@/base/time/clock'
import { waitAtMost } from '@/base/time/waitAtMost'
import { mergePages } from '@/core/reading/mergePages'
import { useGetTransactionsHistoryHook } from '@/store/api/transactions'
import { getNextPageParam } from '@/store/helpers/getNextPageParam'
import type { TransactionHistoryItem } from '@/store/operations/transactions'

/** What had been booked at a moment, in milliseconds; nothing if that could not be read in time. */
export type Past = { at: number; ids?: number[] }

/** What has been made is booked no later than this. */
export const BOOKING_MS = 10 * 60_000
const PATIENCE_MS = 4000
/** The back end's clock is known to some two seconds. */
const TOLERANCE_MS = 5000

/** Whether a transaction is newer than that moment. */
export const isNewer = ({ id, timestamp }: Pick<TransactionHistoryItem, 'id' | 'timestamp'>, { at, ids }: Past) =>
  timestamp * 1000 >= at - TOLERANCE_MS && !ids?.includes(id)

/** What has been booked of one type. */
export function useTransactions(wanted: ETxType) {
  const readHistory = useGetTransactionsHistoryHook()

  /** All between two moments, newest first. The history also holds each bet, so there may be many pages. */
  async function read(since: number, until?: number) {
    const end = until ?? endOfDay(getNow()).getTime()
    const pages: TransactionHistoryItem[][] = []
    for (let page: number | undefined = 0; page !== undefined;) {
      const { data = [], paging } = await readHistory({
        startdate: Math.floor((since - TOLERANCE_MS) / 1000),
        enddate: end / 1000,
        pageSize: 100,
        pageNumber: page,
      })
      pages.push(data)
      page = data.length ? getNextPageParam({ ...paging, currentPage: page }) : undefined
    }
    return mergePages(pages, ({ id }) => id, { hasEqualEntries: true }).filter(({ type }) => type === wanted)
  }
  /** Read it before a payment, to know the payment's own transaction later. */
  async function readPast(): Promise<Past> {
    const at = getNow()
    const known = await waitAtMost(
      PATIENCE_MS,
      read(at).catch(() => undefined),
    )
    return { at, ids: known?.map(({ id }) => id) }
  }
  return { read, readPast }
}
