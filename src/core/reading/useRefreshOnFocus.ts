import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'

/** Reads anew each time the player comes back to the screen; the first time its reads run by themselves. */
export function useRefreshOnFocus(refetch: () => unknown) {
  const navigation = useNavigation()
  const hasBeenLeft = useRef(false)
  const refresh = useEffectEvent(() => void (hasBeenLeft.current && refetch()))

  useEffect(() => {
    const stopFocus = navigation.addListener('focus', () => refresh())
    const stopBlur = navigation.addListener('blur', () => {
      hasBeenLeft.current = true
    })
    return () => {
      stopFocus()
      stopBlur()
    }
  }, [navigation])
}
