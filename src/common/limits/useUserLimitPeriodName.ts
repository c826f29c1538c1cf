import { uncapitalize } from '@/core/base/format/uncapitalize'
import { useTranslation } from '@/i18n/useTranslation'
import type { EUserLimitV2Period } from '@/store/enums'

/** The period of a limit within a sentence, such as "weekly". */
export const useUserLimitPeriodName = (period: EUserLimitV2Period) =>
  useTranslation().t(`common.period.${uncapitalize(period)}`)
