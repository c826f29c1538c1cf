import { type DateOptions, formatDateTime } from './formatDateTime'
import type { Maybe } from './missing'

/** The day, such as 05/01/2026. Give a part as undefined to leave it out. */
export const formatDate = (date: Maybe<number | Date>, locale: string, options?: DateOptions) =>
  formatDateTime(date, locale, { hour: false, minute: false, ...options })
