/** How far the phone's clock is behind the back end's; negative when it is ahead. */
let behindMs = 0
const listeners = new Set<() => void>()

/** The `Date` of an answer has only whole seconds and is a little old, so smaller differences are ignored. */
const TOLERANCE_MS = 2000

/** For pages, which only know the phone's clock. */
export const getBehindMs = () => behindMs

/**
 * The time by the back end's clock, in milliseconds. Use it for everything that ends at a certain time: the phone's
 * clock may be wrong by an hour.
 */
export const getNow = () => Date.now() + behindMs

/**
 * Sets the clock by the `Date` of an answer that has just come. The answer may have been written at any time since
 * `askedAt`, as phones can sleep before they receive it.
 */
export function setClock(date?: string | null, askedAt = Date.now()) {
  const difference = Date.parse(date ?? '') + 500 - Date.now()
  const change = difference - behindMs
  if (!(change > TOLERANCE_MS || change < askedAt - Date.now() - TOLERANCE_MS)) return
  behindMs = difference
  listeners.forEach(listener => listener())
}

/** Calls the listener when the clock has been corrected, so that it can set its timers again. */
export function onClockSet(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}
