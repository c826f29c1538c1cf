import { type DateOptions, formatDateTime } from './formatDateTime'
import type { Maybe } from './missing'

/** The time of day, such as 09:41:07. Give a part as undefined to leave it out. */
export const formatTime = (date: Maybe<number | Date>, locale: string, options?: DateOptions) =>
  formatDateTime(date, locale, { year: false, month: false, day: false, second: true, ...options })
