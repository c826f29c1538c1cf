import { isValid } from 'date-fns/isValid'
import { parseISO } from 'date-fns/parseISO'
import { formatDate } from '@/base/format/formatDate'

/** The day of a post, such as 05/01/2026, where the reader is; nothing for a post without one. */
export function formatPostDate(text: string | null | undefined, locale: string) {
  const date = parseISO(text ?? '')
  return isValid(date) ? formatDate(date, locale) : undefined
}
