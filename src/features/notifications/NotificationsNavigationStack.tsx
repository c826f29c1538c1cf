import type { StackProps } from '@/core/screens/AppStack'
import { MODAL_SCREEN_OPTIONS } from '@/core/screens/screenOptions'
import { FORM_SHEET_SCREEN_OPTIONS, HALF_AND_FULL } from '@/core/screens/sheetOptions'
import type { UserNotification } from '@/store/records/notifications'

export type NotificationsRoutes = {
  NotificationsFormSheet: undefined
  FasttrackNotifications: undefined
  /** Already marked as read. */
  PopupNotifications: UserNotification[]
  /** Whatever the link in the e-mail carries. */
  UnsubscribeEmail: Record<string, string> | undefined
}

export function NotificationsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="NotificationsFormSheet"
        options={{ ...FORM_SHEET_SCREEN_OPTIONS, sheetAllowedDetents: HALF_AND_FULL }}
        getComponent={() => require('./NotificationsFormSheet').NotificationsFormSheet}
      />
      <Stack.Screen
        name="UnsubscribeEmail"
        options={MODAL_SCREEN_OPTIONS}
        getComponent={() => require('./UnsubscribeEmailModal').UnsubscribeEmailModal}
      />
    </Stack.Group>
  )
}

/** These exist only during a login. */
export function NotificationModalsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group screenOptions={MODAL_SCREEN_OPTIONS}>
      <Stack.Screen
        name="FasttrackNotifications"
        options={{ gestureEnabled: false }}
        getComponent={() => require('./fasttrack/FasttrackNotificationsModal').FasttrackNotificationsModal}
      />
      <Stack.Screen
        name="PopupNotifications"
        getComponent={() => require('./popups/PopupNotificationsModal').PopupNotificationsModal}
      />
    </Stack.Group>
  )
}
