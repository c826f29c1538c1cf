import { useEffect, useEffectEvent } from 'react'
import { useAppLanguage } from '@/core/base/useAppLanguage'
import { showPlayerToast } from '@/core/notifications/showPlayerToast'
import { useGetNotificationTranslations } from '@/core/notifications/useNotificationTranslations'
import type { UserNotification } from '@/store/records/notifications'
import { getNotificationImage } from '../getNotificationImage'
import { useMarkNotificationsAsRead } from '../useMarkNotificationsAsRead'

/** Marking them as read may fail, which offers them again at once; each comes only once while the app runs. */
const shownIds = new Set<string>()

/** Shows those that ask for a toast. Coming on screen marks them as read, so that they come once. */
export function useShowToastNotifications(notifications: readonly UserNotification[] = []) {
  const { appLanguage } = useAppLanguage()
  const getTexts = useGetNotificationTranslations()
  const markAsRead = useMarkNotificationsAsRead()
  const toasts = notifications.filter(({ notificationStyle }) => notificationStyle === 'Toast')
  const ids = toasts.map(({ notificationId }) => notificationId).join()

  const show = useEffectEvent(() => {
    for (const toast of toasts) {
      const { notificationId: id, renderAsLiquidGlass } = toast
      if (shownIds.has(id)) continue
      const image = getNotificationImage(toast)
      showPlayerToast({
        ...getTexts(toast),
        id,
        ...(renderAsLiquidGlass ? { type: 'blurred' } : { type: 'info', duration: 0 }),
        thumbnail: image && { url: image.imageSourcePath ?? '', thumbHash: image.thumbHash ?? undefined },
        onShow() {
          shownIds.add(id)
          markAsRead([id])
        },
      })
    }
  })
  useEffect(() => {
    if (ids) show()
  }, [ids, appLanguage])
}
