import { endOfDay } from 'date-fns/endOfDay'
import { subDays } from 'date-fns/subDays'
import { getNow } from '@/core/base/time/clock'
import { waitAtMost } from '@/core/base/time/waitAtMost'
import { useGetTransactionsHistoryHook } from '@/store/api/transactions'
import type { ETxType } from '@/store/enums'
import type { TransactionHistoryItem } from '@/store/operations/transactions'

/** What had been booked at a moment, in milliseconds; nothing if that could not be read in time. */
export type Past = { at: number; ids?: number[] }

const PATIENCE_MS = 4000
/** The back end's clock is known to some two seconds. */
const TOLERANCE_MS = 3000

/** Whether a transaction is newer than that moment. */
export const isNewer = ({ id, timestamp }: Pick<TransactionHistoryItem, 'id' | 'timestamp'>, { at, ids }: Past) =>
  ids ? !ids.includes(id) : timestamp * 1000 >= at - TOLERANCE_MS

/** What has been booked in the last day, of one type; newest first. */
export function useTransactions(wanted: ETxType) {
  const readHistory = useGetTransactionsHistoryHook()

  async function read() {
    const now = getNow()
    const { data = [] } = await readHistory({
      startdate: Math.floor(subDays(now, 1).getTime() / 1000),
      enddate: endOfDay(now).getTime() / 1000,
      pageSize: 50,
    })
    return data.filter(({ type }) => type === wanted)
  }
  /** Read it before a payment, to know the payment's own transaction later. */
  async function readPast(): Promise<Past> {
    const at = getNow()
    const known = await waitAtMost(
      PATIENCE_MS,
      read().catch(() => undefined),
    )
    return { at, ids: known?.map(({ id }) => id) }
  }
  return { read, readPast }
}
