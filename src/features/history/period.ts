import { endOfDay } from 'date-fns/endOfDay'
import { format } from 'date-fns/format'
import { lastDayOfMonth } from 'date-fns/lastDayOfMonth'
import type { Locale } from 'date-fns/locale'
import { startOfDay } from 'date-fns/startOfDay'
import { subWeeks } from 'date-fns/subWeeks'
import { capitalize } from '@/base/format/capitalize'
import { PAGE_BY_PAGE } from '@/core/reading/paging'

/** How many entries of a history come at once. */
export const HISTORY_PAGE_SIZE = 50
/** Pages are not kept in the cache: all of them would be read again when the history is next opened. */
export const HISTORY_QUERY = { ...PAGE_BY_PAGE, gcTime: 0 }

export type HistoryRange = { startDate: Date; endDate: Date }

/** Addresses may bring anything, and 0 stands for none. */
const toDate = (time: unknown) => {
  const date = new Date(Number(time))
  return date.getTime() ? date : undefined
}

/** The range that a history opens with: the week up to its end, which is now unless another one is asked for. */
export function getInitialRange({ startDate, endDate }: { startDate?: unknown; endDate?: unknown }, now: number) {
  const end = toDate(endDate) ?? new Date(now)
  return { startDate: toDate(startDate) ?? subWeeks(end, 1), endDate: end }
}

/** Whole days of the phone's time zone as the back end takes them; the end keeps its last millisecond. */
export const toPeriod = ({ startDate, endDate }: HistoryRange) => ({
  startdate: startOfDay(startDate).getTime() / 1000,
  enddate: endOfDay(endDate).getTime() / 1000,
})

/** Months count from 0 for January. */
export function getMonthRange(year: number, month: number): HistoryRange {
  const startDate = new Date(year, month)
  return { startDate, endDate: lastDayOfMonth(startDate) }
}

/** The last month of a year that has begun. */
export const getLastMonth = (year: number, now: number) =>
  year === new Date(now).getFullYear() ? new Date(now).getMonth() : 11

export const getMonthName = (year: number, month: number, locale: Locale) =>
  capitalize(format(new Date(year, month), 'LLLL', { locale }))
