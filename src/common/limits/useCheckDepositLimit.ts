import { format } from '@/core/base/format/format'
import { uncapitalize } from '@/core/base/format/uncapitalize'
import { useAppLanguage } from '@/core/base/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import type { EUserLimitV2Period } from '@/store/enums'
import { checkLimit, getDepositLimitBounds } from './limitRules'
import { useLimitConfigurations } from './useLimitConfigurations'

/** Says what is wrong with an entered deposit limit. */
export function useCheckDepositLimit() {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const configurations = useLimitConfigurations()?.depositLimitConfigurations

  return (limit: number | undefined, period: EUserLimitV2Period, maxValue?: number) => {
    const { min, max } = getDepositLimitBounds(configurations, period, maxValue)
    const rule = checkLimit(limit, { min, max })
    if (!rule) return undefined
    return t(`profile.responsibleGaming.depositLimits.amountValidation.${rule}`, {
      period: t(`common.period.${uncapitalize(period)}`),
      amount: format(rule === 'minAmount' ? min : max, appLanguage),
    })
  }
}
