import type { ENotificationPreferenceName, EPromotionPreferenceType } from '@/base/enums'
import { read, write } from '@/store/operation'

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

export const settings = {
  GetPreferences: read('/settings/preferences').answer<UserPreferences>(),
  UpdatePreferences: write('POST', '/settings/preferences').body<UpdatePreferencesRequest>(),
  GetLanguage: read('/settings/language').answer<unknown>(),
  UpdateLanguage: write('POST', '/settings/language').body<object>(),
  GetNotificationSettings: read('/settings/notifications').answer<unknown>(),
  UpdateNotificationSettings: write('POST', '/settings/notifications').body<object>(),
}
