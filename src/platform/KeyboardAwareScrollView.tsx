import { type Ref, useEffect, useState } from 'react'
import type { ScrollView, ScrollViewProps } from 'react-native'
import { KeyboardAwareScrollView as NativeScrollView, KeyboardEvents } from 'react-native-keyboard-controller'
import { withUnistyles } from 'react-native-unistyles'

/** A scroll view that keeps the focused field above the keyboard. */
export const KeyboardAwareScrollView = withUnistyles(NativeScrollView) as unknown as typeof ScrollView

/** Whether the keyboard is there, and what makes room for it has come to rest. */
export function useIsKeyboardOpen() {
  const [isOpen, setIsOpen] = useState(false)
  useEffect(() => {
    const listeners = [
      KeyboardEvents.addListener('keyboardDidShow', () => setIsOpen(true)),
      KeyboardEvents.addListener('keyboardDidHide', () => setIsOpen(false)),
    ]
    return () => listeners.forEach(listener => listener.remove())
  }, [])
  return isOpen
}

/**
 * The same for a sheet. Android lifts a sheet together with the keyboard; if the library scrolled at the same time, the
 * field would move twice as far and out of sight. So it looks for the field only after that.
 */
export function SheetScrollView(props: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const isKeyboardOpen = useIsKeyboardOpen()
  const keyboardProps: object = {
    enabled: isKeyboardOpen,
    // The library looks for the field whenever this distance changes.
    bottomOffset: isKeyboardOpen ? 8 : 0,
    disableScrollOnKeyboardHide: true,
  }
  return <KeyboardAwareScrollView {...props} {...keyboardProps} />
}
