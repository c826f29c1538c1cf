import { formatDateTime } from '@/base/format/formatDateTime'
import { formatNumber } from '@/base/format/number'
import { Note } from '@/design-system/components/Note'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useLocale } from '@/i18n/useLocale'
import { findTextKey, useTranslation } from '@/i18n/useTranslation'
import type { DepositLimitConfigurations } from '@/store/operations/configuration'
import type { SpecialLimitPermission } from '@/store/operations/deposit-limits'

type SpecialExportLimitDGOJProps = { permission?: SpecialLimitPermission; configurations?: DepositLimitConfigurations }

/** Tells a Spanish player until when no deposit limit may go above the usual ones, and why. */
export function SpecialExportLimitDGOJ({ permission, configurations = {} }: SpecialExportLimitDGOJProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { code } = useLocale()
  const { notAllowedUntil, reason } = permission ?? {}
  const reasonKey = findTextKey(
    'profile.responsibleGaming.depositLimits.specialDepositLimitDGOJ.specialLimitPermissionReasons',
    reason,
  )
  const { defaultDaily, defaultWeekly, defaultMonthly } = configurations

  return (
    <Note
      variant="warning"
      description={t('profile.responsibleGaming.depositLimits.specialDepositLimitDGOJ.specialDepositLimitDGOJWarning', {
        defaultDailyLimit: formatNumber(defaultDaily, appLanguage),
        defaultWeeklyLimit: formatNumber(defaultWeekly, appLanguage),
        defaultMonthlyLimit: formatNumber(defaultMonthly, appLanguage),
        dateUntil: notAllowedUntil ? formatDateTime(notAllowedUntil * 1000, code) : '',
        reason: reasonKey ? t(reasonKey) : '',
      })}
    />
  )
}
