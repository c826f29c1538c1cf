import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { useFastTrackNotifications } from './FasttrackNotificationsProvider'

/** Opens waiting shout-outs over the screen whenever it is in front. Draws nothing, so that the screen need not either. */
export function FasttrackNotificationsOpener() {
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const { notifications } = useFastTrackNotifications()

  useEffect(() => {
    if (isFocused && notifications?.length) navigation.navigate('FasttrackNotifications')
  }, [isFocused, navigation, notifications])
  return null
}
