import { useLayoutEffect, useRef } from 'react'
import { isAnsweringPress, shieldPresses } from '@/design-system/PressShield'

/** How long a sheet slides in. Nobody aims at it meanwhile. */
const SLIDE_MS = 300

type Stack = { keys: string[]; presentation?: string }

/**
 * Keeps a repeated press from what has come under the finger: a page that opens by itself or after a wait, a sheet that
 * slides in, and what lay beneath a sheet or a message.
 */
export function useShieldMoves({ keys, presentation = 'card' }: Stack) {
  const last = useRef<Stack>(undefined)

  useLayoutEffect(() => {
    const before = last.current
    last.current = { keys, presentation }
    const front = keys.at(-1)!
    const frontBefore = before?.keys.at(-1)
    if (!before || frontBefore === front) return
    const hasOpened = !before.keys.includes(front)
    const isUncovered = before.presentation !== 'card' && !keys.includes(frontBefore!)
    if (isUncovered || (hasOpened && !isAnsweringPress())) shieldPresses()
    else if (hasOpened && presentation === 'formSheet') shieldPresses(SLIDE_MS)
  })
}
