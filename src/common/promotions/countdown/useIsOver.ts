import { useNow } from '@/base/time/useNow'
import type { UnixSeconds } from '@/store/records/common'

/** Whether something has ended, also while its page stays open. Without an end it never does. */
export function useIsOver(endsAt?: UnixSeconds | null) {
  const end = (endsAt || Infinity) * 1000
  return useNow(undefined, end) >= end
}
