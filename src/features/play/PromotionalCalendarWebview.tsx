import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { getPlatform } from '@/platform/getDeviceType'
import {
  getLaunchPromotionalCalendarQueryKey,
  useLaunchPromotionalCalendarHook,
} from '@/store/api/promotional-calendar'
import { LaunchedPage } from './LaunchedPage'
import { refreshAfterPromotions } from './refreshAfterPromotions'

/** The calendar of presents on the web. */
export function PromotionalCalendarWebview({ calendarType, goBack }: { calendarType?: string; goBack: () => void }) {
  const { appLanguage: language } = useAppLanguage()
  const launch = useLaunchPromotionalCalendarHook()
  const params = { calendarType, platformType: getPlatform(), language }

  return (
    <LaunchedPage
      keyPrefix="promo.promotionalCalendar"
      queryKey={getLaunchPromotionalCalendarQueryKey(params)}
      launch={request => launch(params, request)}
      refresh={refreshAfterPromotions}
      goBack={goBack}
    />
  )
}
