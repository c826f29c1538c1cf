import type { ENotificationPreferenceName, EPromotionPreferenceType } from '@/store/enums'

export type UserPreferences = {
  notificationPreferences?: NotificationPreference[]
  promotionPreferences?: PromotionPreference[]
}

export type NotificationPreference = {
  id: number
  name: ENotificationPreferenceName
  accepted: boolean
  /** The player can't change it. */
  readonly?: boolean
}

export type PromotionPreference = { id: number; name: EPromotionPreferenceType; accepted: boolean }

export type PreferenceSetting = { id: number; accepted: boolean }

/** Preferences that are not sent keep their values. */
export type UpdatePreferencesRequest = { settings: PreferenceSetting[] }
