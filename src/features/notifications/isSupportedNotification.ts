import { EUserNotificationType, isMember } from '@/base/enums'
import type { UserNotification } from '@/store/operations/notifications'

/** Whether the app has a text and an action for the notification; newer templates wait for a newer app. */
export const isSupportedNotification = ({ templateName }: UserNotification) =>
  templateName !== 'Unknown' && isMember(EUserNotificationType, templateName)
