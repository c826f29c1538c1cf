import { useNow } from '@/base/time/useNow'

/** The time, which moves on second by second until a moment in milliseconds has passed, and then stands still. */
export const useNowUntil = (moment: number) => useNow(1000, moment)
