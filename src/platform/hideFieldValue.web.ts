import type { View } from 'react-native'

/** React copies what is typed into an attribute of the field, where recorders of the page pick it up. */
export function hideFieldValue(container: View | null) {
  const field = (container as unknown as HTMLElement | null)?.querySelector('input')
  if (!field) return
  field.removeAttribute('value')
  Object.defineProperty(field, 'defaultValue', { configurable: true, get: () => field.value, set: () => {} })
}
