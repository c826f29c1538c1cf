import type { ELanguage, EPlatformType } from '@/store/enums'
import { read } from '@/store/operation'
import type { PromotionalClientLaunch } from './promotions'

export const promotionalCalendar = {
  LaunchPromotionalCalendar: read('/promotionalcalendar')
    .query<{ calendarType?: string; platformType: EPlatformType; language: ELanguage }>()
    .answer<PromotionalClientLaunch>(),
}
