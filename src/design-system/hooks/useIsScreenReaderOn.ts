import { useEffect, useState } from 'react'
import { AccessibilityInfo, Platform } from 'react-native'

/** Whether the phone reads the screen aloud. Browsers don't tell. */
export function useIsScreenReaderOn() {
  const [isOn, setIsOn] = useState(false)
  useEffect(() => {
    if (Platform.OS === 'web') return
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsOn)
    void AccessibilityInfo.isScreenReaderEnabled().then(setIsOn)
    return () => subscription.remove()
  }, [])
  return isOn
}
