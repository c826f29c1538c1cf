import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { onLinkOpened } from '@/core/links/navigationRef'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useLogout } from '@/core/session/useLogout'

/**
 * Logs out however the calling sheet closes, unless the player has decided to stay: by calling the function that this
 * returns, or by pressing a link, which closes the sheet.
 */
export function useLogoutOnClose(isLogout = true) {
  const navigation = useNavigation()
  const { close } = useOwnScreen()
  const { fullLogout } = useLogout()
  const isStaying = useRef(false)
  const stay = () => void (isStaying.current = true)

  const logOut = useEffectEvent(() => {
    if (!isStaying.current) void fullLogout('UserAction')
  })
  const makeWay = useEffectEvent(() => {
    stay()
    close()
  })
  useEffect(() => {
    if (!isLogout) return
    const stops = [navigation.addListener('beforeRemove', () => logOut()), onLinkOpened(() => makeWay())]
    return () => stops.forEach(stop => stop())
  }, [navigation, isLogout])
  return stay
}
