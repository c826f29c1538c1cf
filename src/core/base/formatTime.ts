import { getDateFormat } from './getDateFormat'

const time = { hour: '2-digit', minute: '2-digit', second: '2-digit' } as const

/** The time of day, such as 09:41:07. Give a part as undefined to leave it out. */
export const formatTime = (date: number | Date, locale: string, options?: Intl.DateTimeFormatOptions) =>
  getDateFormat(locale, { ...time, ...options }).format(date)
