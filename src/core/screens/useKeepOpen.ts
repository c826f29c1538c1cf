import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useBlockAndroidHardwareBackPress } from './useBlockAndroidHardwareBackPress'

/** A slow answer comes by then. A lost one may take minutes: who doesn't wait for it reads the outcome in a toast. */
const PATIENCE_MS = 20_000

/** For a screen whose "Cancel" is disabled for a while: until then Escape and the back button don't close it either. */
export function useKeepOpen(isKeptOpen: boolean, patienceMs = PATIENCE_MS) {
  const navigation = useNavigation()
  const [isTooLong, setIsTooLong] = useState(false)
  const isHeld = isKeptOpen && !isTooLong
  useBlockAndroidHardwareBackPress(isHeld)
  useEffect(() => navigation.setOptions({ gestureEnabled: !isHeld }), [navigation, isHeld])
  useEffect(() => {
    if (!isKeptOpen) return undefined
    const timer = setTimeout(() => setIsTooLong(true), patienceMs)
    return () => {
      clearTimeout(timer)
      setIsTooLong(false)
    }
  }, [isKeptOpen, patienceMs])
}
