import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useAllowedOffers } from '@/core/prompts/useAllowedOffers'
import { usePrompt } from '@/core/prompts/usePrompt'
import { useFastTrackNotifications } from './FasttrackNotificationsProvider'

/** Opens waiting shout-outs over the screen whenever it is in front. Draws nothing, so that the screen need not either. */
export function FasttrackNotificationsOpener() {
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const { notifications } = useFastTrackNotifications()

  const ids = notifications?.map(({ MessageId }) => MessageId).join()
  const isAllowed = useAllowedOffers(!!ids)?.messages
  usePrompt('liveMessages', isFocused && isAllowed && ids, () => navigation.navigate('FasttrackNotifications'))
  return null
}
