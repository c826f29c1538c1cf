import { getDateFormat } from './getDateFormat'

const dateTime = { day: '2-digit', month: '2-digit', year: 'numeric', hour: '2-digit', minute: '2-digit' } as const

/** Date and time of day, such as 05/01/2026, 09:41. Give a part as undefined to leave it out. */
export const formatDateTime = (date: number | Date, locale: string, options?: Intl.DateTimeFormatOptions) =>
  getDateFormat(locale, { ...dateTime, ...options }).format(date)
