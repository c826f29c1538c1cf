import { type RefObject, useRef } from 'react'
import { AccessibilityInfo, type HostInstance, Platform } from 'react-native'

/**
 * A reference for an element, and a function that moves the screen reader to it. Android leaves out what only holds other
 * elements, so there it reads out the name of such a one.
 */
export function useAccessibilityFocus<Element extends HostInstance>(
  name?: string,
): [RefObject<Element | null>, () => void] {
  const ref = useRef<Element>(null)

  const focus = () => {
    if (!ref.current) return
    if (Platform.OS === 'web') focusInBrowser(ref.current as unknown as HTMLElement)
    else if (name) AccessibilityInfo.announceForAccessibility(name)
    else moveScreenReader(ref.current)
  }

  return [ref, focus]
}

export function moveScreenReader(element: HostInstance) {
  // The first request is lost while the screen reader still reads out the change that led here.
  AccessibilityInfo.sendAccessibilityEvent(element, 'focus')
  AccessibilityInfo.sendAccessibilityEvent(element, 'focus')
}

function focusInBrowser(element: HTMLElement) {
  if (!element.hasAttribute('tabindex')) element.tabIndex = -1
  element.focus()
}
