import {
  followWarnings,
  getPlayedSeconds,
  getSecondsToNextThreshold,
  getSessionLimitWarning,
} from './sessionLimitWarnings'

const played = (currentValue: number) => ({ weekly: { currentLimit: { value: 3600 }, currentValue } })

test.each([
  // On a new device it is unknown which warnings the player has already seen.
  { before: undefined, now: 3600, elapsed: 0, warning: undefined },
  { before: 1700, now: 1799, elapsed: 0, warning: undefined },
  { before: 1700, now: 1800, elapsed: 0, warning: 'half' },
  { before: 1700, now: 1700, elapsed: 100, warning: 'half' },
  { before: 1800, now: 1900, elapsed: 0, warning: undefined },
  { before: 1700, now: 3600, elapsed: 0, warning: 'full' },
  { before: 3600, now: 3700, elapsed: 0, warning: undefined },
  // The back end counts a little less than the app did.
  { before: 1800, now: 1790, elapsed: 20, warning: undefined },
  { before: 3600, now: 1900, elapsed: 0, warning: 'half' },
])('warned up to $before s, then $now s and $elapsed s later: $warning', ({ before, now, elapsed, warning }) => {
  const warnedUpTo = before === undefined ? undefined : getPlayedSeconds(played(before))
  expect(getSessionLimitWarning(played(now), followWarnings(played(now), warnedUpTo), elapsed)).toBe(warning)
})

test.each([
  { now: 1700, elapsed: 0, wait: 100 },
  { now: 1700, elapsed: 100, wait: 1900 },
  { now: 3600, elapsed: 0, wait: Infinity },
])('$now s played and $elapsed s since: the next threshold is $wait s after the read', ({ now, elapsed, wait }) => {
  expect(getSecondsToNextThreshold(played(now), elapsed)).toBe(wait)
})
