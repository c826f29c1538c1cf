import { EUserNotificationStyle, EUserNotificationType } from '@/base/enums'
import type { UserNotification } from '@/store/operations/notifications'

/** In a window below this width the header's buttons leave some of their room to the brand's logo. */
export const NARROW_WINDOW = 400

/** The bell has room for one character. */
export const getUnreadBadge = (count?: number) => (!count ? undefined : count > 9 ? '!' : String(count))

type Picture = { width?: number | null; height?: number | null; url?: string | null } | null | undefined

/** The width at which a logo of this height keeps its shape; editors may leave out its measures. */
export function getLogoWidth(logo: Picture, height: number) {
  if (!logo?.url) return 0
  const { width: ownWidth, height: ownHeight } = logo
  return ownWidth && ownHeight && ownWidth > 0 && ownHeight > 0 ? (height * ownWidth) / ownHeight : height
}

/** A booster pack pops up only while its animation can still be played and claimed. */
function canPopUp(notification: UserNotification, now: number) {
  if (notification.templateName !== EUserNotificationType.BoosterPackAwarded) return true
  const { riveAnimations, expiryDate = 0, claimable } = notification.templateArgumentsV2 ?? {}
  return !!riveAnimations?.imageItems?.length && expiryDate * 1000 > now && claimable === true
}

/** The notifications to open over the screen, without those already shown. */
export const getPopups = (notifications: readonly UserNotification[], now: number, shownIds: ReadonlySet<string>) =>
  notifications.filter(
    notification =>
      notification.notificationStyle === EUserNotificationStyle.Popup &&
      !shownIds.has(notification.notificationId) &&
      canPopUp(notification, now),
  )
