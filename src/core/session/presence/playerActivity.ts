const listeners = new Set<() => void>()

/** Called for every touch, press and key, also for those inside web pages, which the app's own views never see. */
export const reportActivity = () => listeners.forEach(listener => listener())

export function onActivity(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}
