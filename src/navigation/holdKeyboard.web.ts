import { rememberFocus } from '@/design-system/hooks/rememberFocus'
import type { holdKeyboard as hold } from './holdKeyboard'

export const holdKeyboard: typeof hold = (covered, close) => {
  const returnFocus = rememberFocus()
  const app = covered as unknown as HTMLElement
  app.inert = true
  // Alerts and the login lie above the menu, and hear it first.
  const listen = ({ key, target }: KeyboardEvent) => {
    if (key === 'Escape' && !(target as Element).closest('[role*=dialog]')) close()
  }
  document.addEventListener('keydown', listen)
  return () => {
    document.removeEventListener('keydown', listen)
    app.inert = false
    returnFocus()
  }
}
