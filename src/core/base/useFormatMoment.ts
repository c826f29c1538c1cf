import { format } from 'date-fns/format'
import type { UnixSeconds } from '@/store/records/common'
import { useLocale } from './useLocale'

/** Writes a moment of the back end as short date and time; nothing without one. */
export function useFormatMoment() {
  const locale = useLocale()
  return (seconds?: UnixSeconds | null) => (seconds ? format(seconds * 1000, 'Pp', { locale }) : undefined)
}
