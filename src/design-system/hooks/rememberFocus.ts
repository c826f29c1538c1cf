import type { HostInstance } from 'react-native'
import { FORM_SHEETS_ANIMATION_TIMEOUT } from '@/base/constants'
import { moveScreenReader } from './useAccessibilityFocus'

let pressed: HostInstance | undefined

/** For the view around all pages: notes what a screen reader, a switch or a keyboard presses. Fingers don't count. */
export const pressNote: object = { onClickCapture: ({ target }: { target: HostInstance }) => void (pressed = target) }

/** Remembers what has opened something, and leads the screen reader back there. */
export function rememberFocus() {
  const opener = pressed
  pressed = undefined
  return () => {
    pressed = opener
    if (!opener) return
    // Android takes a page back into the window only in the next frames. By then another one may have opened.
    setTimeout(() => pressed === opener && moveScreenReader(opener), FORM_SHEETS_ANIMATION_TIMEOUT)
  }
}
