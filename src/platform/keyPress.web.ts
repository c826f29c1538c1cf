import type { KeyboardEvent } from 'react'

/** React Native Web presses all but links with Enter, and only buttons with the space bar. */
function press(event: KeyboardEvent<HTMLElement>) {
  const { currentTarget, target, key, repeat } = event
  const role = currentTarget.getAttribute('role')
  if (target !== currentTarget || !role || role === 'button' || key !== (role === 'link' ? 'Enter' : ' ')) return
  // Else the page scrolls, or a field that opens gets a blank.
  event.preventDefault()
  if (!repeat) currentTarget.click()
}

export const keyPress = { control: { onKeyDown: press }, text: { onKeyDown: press, tabIndex: 0 } }
