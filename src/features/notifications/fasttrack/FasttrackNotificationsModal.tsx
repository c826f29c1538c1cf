import { useEffect, useEffectEvent, useState } from 'react'
import { Modal } from '@/common/sheets/Modal'
import { useOpenLink } from '@/core/links/useOpenLink'
import { useBlockAndroidHardwareBackPress } from '@/core/screens/useBlockAndroidHardwareBackPress'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { Button } from '@/design-system/atoms/Button'
import { Dots } from '@/design-system/components/Dots'
import { useOnePressEach } from '@/design-system/PressShield'
import { useTranslation } from '@/i18n/useTranslation'
import { useFastTrackNotifications } from './FasttrackNotificationsProvider'
import { PictureMessage } from './PictureMessage'
import { getContent } from './readNotification'

/** Shout-outs of the marketing department, one after the other until the player has dealt with each. */
export function FasttrackNotificationsModal() {
  const { t } = useTranslation()
  const { notifications = [], markAsRead } = useFastTrackNotifications()
  const { close } = useOwnScreen()
  const openLink = useOpenLink()
  useBlockAndroidHardwareBackPress()

  const [first] = notifications
  useOnePressEach(first?.MessageId)
  // The last one stays in sight while the screen closes.
  const [shown, setShown] = useState(first)
  if (first && first !== shown) setShown(first)

  const leave = useEffectEvent(close)
  useEffect(() => {
    if (!first) leave()
  }, [first])
  if (!shown) return null

  function dismiss() {
    if (first) markAsRead(first.MessageId)
  }
  function follow(link?: string | null) {
    if (!first || !link?.trim()) return dismiss()
    void openLink(link, () => {
      dismiss()
      close()
    })
  }

  const { title, body, imageUrl } = getContent(shown)
  const { CTAButtonText, CTAButtonLink, CTAButton2Text, CTAButton2Link } = shown
  const dots = notifications.length > 1 && <Dots numberOfDots={notifications.length} selectedIndex={0} />
  if (imageUrl && !title && !body) {
    return (
      <PictureMessage
        uri={imageUrl}
        label={CTAButtonText || t('modals.popupNotifications.nextButton')}
        onPress={() => follow(CTAButtonLink)}
        dismiss={dismiss}
      >
        {dots}
      </PictureMessage>
    )
  }
  return (
    <Modal title={title} body={body} image={imageUrl ? { uri: imageUrl } : undefined} dismiss={dismiss}>
      {!!CTAButtonText && <Button title={CTAButtonText} onPress={() => follow(CTAButtonLink)} />}
      {!!CTAButton2Text && <Button type="secondary" title={CTAButton2Text} onPress={() => follow(CTAButton2Link)} />}
      {dots}
    </Modal>
  )
}
