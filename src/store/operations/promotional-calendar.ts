import type { ELanguage, EPlatformType } from '@/base/enums'
import { read } from '@/store/operation'
import type { PromotionalClientLaunch } from './promotions'

export const promotionalCalendar = {
  LaunchPromotionalCalendar: read('/promotionalcalendar')
    .query<{ calendarType?: string; platformType: EPlatformType; language: ELanguage }>()
    .answer<PromotionalClientLaunch>(),
}
