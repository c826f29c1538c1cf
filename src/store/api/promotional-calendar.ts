// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { promotionalCalendar } from '@/store/operations/promotional-calendar'

export const {
  getLaunchPromotionalCalendarUrl,
  useLaunchPromotionalCalendarHook,
  getLaunchPromotionalCalendarQueryKey,
  useLaunchPromotionalCalendarQueryOptions,
  useLaunchPromotionalCalendar,
} = createFamily(promotionalCalendar)
