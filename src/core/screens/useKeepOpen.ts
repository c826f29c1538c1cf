import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { useBlockAndroidHardwareBackPress } from './useBlockAndroidHardwareBackPress'

/** For a screen whose "Cancel" is disabled for a while: until then Escape and the back button don't close it either. */
export function useKeepOpen(isKeptOpen: boolean) {
  const navigation = useNavigation()
  useBlockAndroidHardwareBackPress(isKeptOpen)
  useEffect(() => navigation.setOptions({ gestureEnabled: !isKeptOpen }), [navigation, isKeptOpen])
}
