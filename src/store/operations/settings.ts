import { read, write } from '@/store/operation'
import type { UpdatePreferencesRequest, UserPreferences } from '@/store/records/settings'

export const settings = {
  GetPreferences: read('/settings/preferences').answer<UserPreferences>(),
  UpdatePreferences: write('POST', '/settings/preferences').body<UpdatePreferencesRequest>(),
  GetLanguage: read('/settings/language').answer<unknown>(),
  UpdateLanguage: write('POST', '/settings/language').body<object>(),
  GetNotificationSettings: read('/settings/notifications').answer<unknown>(),
  UpdateNotificationSettings: write('POST', '/settings/notifications').body<object>(),
}
