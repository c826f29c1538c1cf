import { type DateOptions, formatDateTime } from './formatDateTime'

/** The day, such as 05/01/2026. Give a part as undefined to leave it out. */
export const formatDate = (date: number | Date, locale: string, options?: DateOptions) =>
  formatDateTime(date, locale, { hour: false, minute: false, ...options })
