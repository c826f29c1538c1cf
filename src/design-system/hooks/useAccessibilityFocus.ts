import { type RefObject, useRef } from 'react'
import { AccessibilityInfo, type HostInstance, Platform } from 'react-native'

/** A reference for an element, and a function that moves the screen reader to it. */
export function useAccessibilityFocus<Element extends HostInstance>(): [RefObject<Element | null>, () => void] {
  const ref = useRef<Element>(null)

  const focus = () => {
    if (!ref.current) return
    if (Platform.OS === 'web') {
      focusInBrowser(ref.current as unknown as HTMLElement)
      return
    }
    // The first request is lost while the screen reader still reads out the change that led here.
    AccessibilityInfo.sendAccessibilityEvent(ref.current, 'focus')
    AccessibilityInfo.sendAccessibilityEvent(ref.current, 'focus')
  }

  return [ref, focus]
}

function focusInBrowser(element: HTMLElement) {
  if (!element.hasAttribute('tabindex')) element.tabIndex = -1
  element.focus()
}
