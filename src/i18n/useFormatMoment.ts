import { formatDateTime } from '@/base/format/formatDateTime'
import type { UnixSeconds } from '@/store/records/common'
import { useLocale } from './useLocale'

/** Writes a moment of the back end as date and time; nothing without one. */
export function useFormatMoment() {
  const { code } = useLocale()
  return (seconds?: UnixSeconds | null) => (seconds ? formatDateTime(seconds * 1000, code) : undefined)
}
