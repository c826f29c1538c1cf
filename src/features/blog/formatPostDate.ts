import { format } from 'date-fns/format'
import { isValid } from 'date-fns/isValid'
import { parseISO } from 'date-fns/parseISO'

/** The day of a post, such as 05/01/2026, where the reader is; nothing for a post without one. */
export function formatPostDate(text?: string | null) {
  const date = parseISO(text ?? '')
  return isValid(date) ? format(date, 'dd/MM/yyyy') : undefined
}
