import type { EUserLimitV2Period } from '@/base/enums'
import { uncapitalize } from '@/base/format/uncapitalize'
import { useTranslation } from '@/i18n/useTranslation'

/** The period of a limit within a sentence, such as "weekly". */
export const useUserLimitPeriodName = (period: EUserLimitV2Period) =>
  useTranslation().t(`common.period.${uncapitalize(period)}`)
