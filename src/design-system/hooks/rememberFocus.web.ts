/** A browser knows by itself what the keyboard is at. */
export const pressNote: object = {}

/** Remembers what the keyboard is at, and gives it back there. */
export function rememberFocus() {
  const before = document.activeElement
  return () => {
    if (before instanceof HTMLElement) before.focus({ preventScroll: true })
  }
}
