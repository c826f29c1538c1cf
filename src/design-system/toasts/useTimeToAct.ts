import { useEffect, useState } from 'react'
import { AccessibilityInfo, Platform } from 'react-native'
import { useIsScreenReaderOn } from '@/design-system/hooks/useIsScreenReaderOn'

/** For who has to hear a toast out before looking for its button. */
const WITH_SCREEN_READER_MS = 30_000

/**
 * How long a toast with a button stays, of which this is the least: players may ask their phone for more time to act.
 * Browsers have no such setting.
 */
export function useTimeToAct(leastMs: number) {
  const isHeard = useIsScreenReaderOn()
  const [askedMs, setAskedMs] = useState(leastMs)
  useEffect(() => {
    if (Platform.OS === 'web') return
    void AccessibilityInfo.getRecommendedTimeoutMillis(leastMs).then(ms => setAskedMs(Math.max(leastMs, ms)))
  }, [leastMs])
  return Math.max(leastMs, askedMs, isHeard ? WITH_SCREEN_READER_MS : 0)
}
