import { format } from '@/base/format/format'
import { MISSING } from '@/base/format/missing'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import { findTextKey, useTranslation } from '@/i18n/useTranslation'
import type { UserLimitV2 } from '@/store/operations/deposit-limits'

/** What happens to a limit now, in a sentence; empty for one that simply is in force. */
export function useDetailedUserLimitStatus(limit?: UserLimitV2) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const formatMoment = useFormatMoment()
  const { period, enhancedStatusDetails } = limit?.currentLimit ?? {}
  const { currentLimitDetailedStatus: status, currentLimitEstimatedEndDate: endsAtSeconds } =
    enhancedStatusDetails ?? {}

  const key = findTextKey('profile.responsibleGaming.depositLimits.detailedUserLimitStatus', status)
  const periodKey = findTextKey('common.period', period ?? limit?.period)
  if (!key) return ''
  return t(key, {
    period: periodKey ? t(periodKey) : '',
    date: formatMoment(endsAtSeconds) ?? MISSING,
    amount: format(limit?.upcomingLimit?.value, appLanguage),
  })
}
