import { useEffect, useEffectEvent } from 'react'
import { usePromotionConfigurations } from '@/common/promotions/usePromotionConfigurations'
import { useAppLanguage } from '@/core/base/language/useAppLanguage'
import { showPlayerToast } from '@/core/session/showPlayerToast'
import { useToasts } from '@/design-system/toasts/useToasts'
import type { UserNotification } from '@/store/operations/notifications'
import { getNotificationImage } from '../getNotificationImage'
import { useGetNotificationTranslations } from '../texts/useNotificationTranslations'
import { useMarkNotificationsAsRead } from '../useMarkNotificationsAsRead'

/** Marking them as read may fail, which offers them again at once; each comes only once while the app runs. */
const shown = new Map<string, UserNotification>()

/** Shows those that ask for a toast. Coming on screen marks them as read, so that they come once. */
export function useShowToastNotifications(notifications: readonly UserNotification[] = []) {
  const { appLanguage } = useAppLanguage()
  const names = usePromotionConfigurations()
  const getTexts = useGetNotificationTranslations()
  const markAsRead = useMarkNotificationsAsRead()
  const toasts = notifications.filter(({ notificationStyle }) => notificationStyle === 'Toast')
  const ids = toasts.map(({ notificationId }) => notificationId).join()

  const show = useEffectEvent(() => {
    const queue = useToasts.getState().toasts
    const findQueued = ({ notificationId }: UserNotification) => queue.find(({ id }) => id === notificationId)
    const due = toasts.filter(({ notificationId }) => !shown.has(notificationId))
    for (const toast of [...[...shown.values()].filter(findQueued), ...due]) {
      const { notificationId: id, renderAsLiquidGlass } = toast
      const texts = getTexts(toast)
      const queued = findQueued(toast)
      if (queued && queued.title === texts?.title && queued.description === texts?.description) continue
      const image = getNotificationImage(toast)
      showPlayerToast({
        ...texts,
        id,
        ...(renderAsLiquidGlass ? { type: 'blurred' } : { type: 'info', duration: 0 }),
        thumbnail: image && { url: image.imageSourcePath ?? '', thumbHash: image.thumbHash ?? undefined },
        onShow() {
          if (shown.has(id)) return
          shown.set(id, toast)
          markAsRead([id])
        },
      })
    }
  })
  // What is on screen already is written anew when the names of the promotions arrive.
  useEffect(() => show(), [ids, appLanguage, names])
}
