import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { backButton } from '@/platform/backButton'

/** Keeps the device's back button from closing the screen while it is in front. */
export function useBlockAndroidHardwareBackPress(enabled = true) {
  const isFocused = useIsFocused()
  useEffect(() => (enabled && isFocused ? backButton.onPress(() => true) : undefined), [enabled, isFocused])
}
