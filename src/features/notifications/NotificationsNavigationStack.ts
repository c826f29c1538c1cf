import { createScreens } from '@/core/screens/createScreens'
import { MODAL_SCREEN_OPTIONS } from '@/core/screens/screenOptions'
import { HALF_SHEET_OPTIONS } from '@/core/screens/sheetOptions'
import type { UserNotification } from '@/store/operations/notifications'
import { FasttrackNotificationsModal } from './fasttrack/FasttrackNotificationsModal'
import { NotificationsFormSheet } from './NotificationsFormSheet'
import { PopupNotificationsModal } from './popups/PopupNotificationsModal'
import { UnsubscribeEmailModal } from './UnsubscribeEmailModal'

export type NotificationsRoutes = {
  NotificationsFormSheet: undefined
  /** Whatever the link in the e-mail carries. */
  UnsubscribeEmail: Record<string, string> | undefined
}

export type NotificationModalsRoutes = {
  FasttrackNotifications: undefined
  /** Already marked as read. */
  PopupNotifications: UserNotification[]
}

export const NotificationsNavigationStack = createScreens<NotificationsRoutes>({
  NotificationsFormSheet: { screen: () => NotificationsFormSheet, options: HALF_SHEET_OPTIONS },
  UnsubscribeEmail: { screen: () => UnsubscribeEmailModal, options: MODAL_SCREEN_OPTIONS, path: 'unsubscribe/email' },
})

/** These exist only during a login. */
export const NotificationModalsNavigationStack = createScreens<NotificationModalsRoutes>(
  {
    FasttrackNotifications: { screen: () => FasttrackNotificationsModal, options: { gestureEnabled: false } },
    PopupNotifications: { screen: () => PopupNotificationsModal },
  },
  MODAL_SCREEN_OPTIONS,
)
