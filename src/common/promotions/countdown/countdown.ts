import { milliseconds } from 'date-fns/milliseconds'
import { formatDuration } from '@/base/format/formatDuration'
import type { TimeLeft } from '@/design-system/hooks/useTimer'

/** Parts of a second are not shown, so they don't count. */
export const isTimeUp = (timeLeft: TimeLeft) => milliseconds(timeLeft) < 1000

/** The time left in digits, with the days in front when there are any: 02:05:07:09. */
export const formatTimeLeft = (timeLeft: TimeLeft) =>
  `${timeLeft.days ? `${String(timeLeft.days).padStart(2, '0')}:` : ''}${formatDuration(timeLeft)}`
