/** How far the phone's clock is behind the back end's; negative when it is ahead. */
let behindMs = 0
const listeners = new Set<() => void>()

/** The `Date` of an answer knows whole seconds only, and has travelled: smaller differences say nothing. */
const TOLERANCE_MS = 2000

/** For pages, which only know the phone's clock. */
export const getBehindMs = () => behindMs

/** The time by the back end's clock, in milliseconds. What ends something counts by it: phones may be wrong by an hour. */
export const getNow = () => Date.now() + behindMs

/** Sets the clock by the `Date` of an answer that has just come. It may be as old as its question: phones sleep in between. */
export function setClock(date?: string | null, askedAt = Date.now()) {
  const difference = Date.parse(date ?? '') + 500 - Date.now()
  const change = difference - behindMs
  if (!(change > TOLERANCE_MS || change < askedAt - Date.now() - TOLERANCE_MS)) return
  behindMs = difference
  listeners.forEach(listener => listener())
}

/** Tells whoever waits for a moment that it may be nearer, or further off, than it was. */
export function onClockSet(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}
