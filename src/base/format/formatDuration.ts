export type Duration = { hours?: number; minutes?: number; seconds?: number }

/** Hours do not turn into days: a login session may last for several. */
export function toDuration(lengthMs: number): Duration {
  const seconds = Math.max(Math.floor(lengthMs / 1000), 0)
  return { hours: Math.floor(seconds / 3600), minutes: Math.floor(seconds / 60) % 60, seconds: seconds % 60 }
}

/** A duration as digits, such as 01:02:09, or "-" where it is missing. */
export function formatDuration(duration: Duration | undefined, showSeconds = true) {
  const { hours, minutes, seconds } = duration ?? { hours: NaN }
  const parts = showSeconds ? [hours, minutes, seconds] : [hours, minutes]
  if (parts.some(Number.isNaN)) return '-'
  return parts.map((part = 0) => String(Math.max(part, 0)).padStart(2, '0')).join(':')
}
