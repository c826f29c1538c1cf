import { useEffect } from 'react'
import { AccessibilityInfo } from 'react-native'

/** Has words read aloud when they come up: browsers do so by the role "alert" or "status", which phones only name. */
export function useAnnouncement(...words: readonly unknown[]) {
  const text = words.filter(word => typeof word === 'string' && word).join('. ')
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text)
  }, [text])
}
