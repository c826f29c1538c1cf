import { milliseconds } from 'date-fns/milliseconds'
import type { TimeLeft } from './useTimer'

export type TimerColor = 'success' | 'warning' | 'error'

const HOUR_MS = 3_600_000

/** A colour that warns as the end comes near; `inverted` where the end is what the player waits for. */
export function useTimerColor(timeLeft: TimeLeft, { inverted = false } = {}): TimerColor {
  const left = milliseconds(timeLeft)
  if (left > 6 * HOUR_MS) return inverted ? 'error' : 'success'
  if (left > HOUR_MS) return 'warning'
  return inverted ? 'success' : 'error'
}
