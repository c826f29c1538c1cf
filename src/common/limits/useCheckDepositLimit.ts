import type { EUserLimitV2Period } from '@/base/enums'
import { format } from '@/base/format/format'
import { MISSING } from '@/base/format/missing'
import { uncapitalize } from '@/base/format/uncapitalize'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import { useTranslation } from '@/i18n/useTranslation'
import type { UserLimitV2 } from '@/store/operations/deposit-limits'
import { checkLimit, getDepositLimitBounds } from './limitRules'
import { useLimitConfigurations } from './useLimitConfigurations'

/** Says what is wrong with an entered deposit limit. While a declined request is cooling down, it can only be lowered. */
export function useCheckDepositLimit() {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const formatMoment = useFormatMoment()
  const configurations = useLimitConfigurations()?.depositLimitConfigurations

  return (limit: number | undefined, period: EUserLimitV2Period, active: UserLimitV2 = {}, isCoolingDown = false) => {
    // Without a limit in force, the usual one is the highest that needs no approval.
    const highest = active.currentLimit?.value || configurations?.[`default${period}`] || Infinity
    if (isCoolingDown && limit && limit > highest)
      return t('profile.responsibleGaming.depositLimits.declineCooldownWarning', {
        dateUntil: formatMoment(active.canUpdateToSpecialLimit?.notAllowedUntil) ?? MISSING,
      })
    const { min, max } = getDepositLimitBounds(configurations, period, active.maxValue)
    const rule = checkLimit(limit, { min, max })
    if (!rule) return undefined
    return t(`profile.responsibleGaming.depositLimits.amountValidation.${rule}`, {
      period: t(`common.period.${uncapitalize(period)}`),
      amount: format(rule === 'minAmount' ? min : max, appLanguage),
    })
  }
}
