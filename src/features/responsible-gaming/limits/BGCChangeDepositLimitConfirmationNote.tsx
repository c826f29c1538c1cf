import { format } from '@/core/base/format'
import { uncapitalize } from '@/core/base/uncapitalize'
import { useAppLanguage } from '@/core/base/useAppLanguage'
import { getDepositLimitForPeriod, useActiveDepositLimits } from '@/core/limits/useActiveDepositLimits'
import { useDefaultValue } from '@/core/limits/useDefaultValue'
import { useLimitConfigurations } from '@/core/limits/useLimitConfigurations'
import { useUserLimitPeriodName } from '@/core/limits/useUserLimitPeriodName'
import { useLicence } from '@/core/settings/useLicence'
import { Note } from '@/design-system/components/Note'
import { useTranslation } from '@/i18n/useTranslation'
import type { EUserLimitV2Period, EUserLimitV2UpdateRequestType } from '@/store/enums'
import { compareWithDefault } from './depositLimitRules'

type BGCChangeDepositLimitConfirmationNoteProps = {
  period: EUserLimitV2Period
  requestType: EUserLimitV2UpdateRequestType
  /** 0 for a cancellation. */
  newLimit: number
}

/** Warns a Belgian player of the approval that a change needs, or that a later one will need. */
export function BGCChangeDepositLimitConfirmationNote({
  period,
  requestType,
  newLimit,
}: BGCChangeDepositLimitConfirmationNoteProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { needsBankConsentForLimits } = useLicence()
  const periodName = useUserLimitPeriodName(period)
  const defaultValue = useDefaultValue(period)
  const cooldownDays = useLimitConfigurations()?.depositLimitConfigurations?.cooldownPeriod ?? 0
  const { data: limits } = useActiveDepositLimits()
  if (!needsBankConsentForLimits || !limits || cooldownDays <= 0) return null

  const activeLimit = getDepositLimitForPeriod(limits, period)?.currentLimit?.value
  const texts = `profile.responsibleGaming.depositLimits.confirmation.${uncapitalize(requestType)}` as const
  const description = t(`${texts}.noteBody.${compareWithDefault(newLimit, activeLimit, defaultValue)}`, {
    amount: format(newLimit, appLanguage),
    defaultValue: format(defaultValue, appLanguage),
    period: periodName,
    count: cooldownDays,
  })
  return description ? <Note variant="error" title={t(`${texts}.noteTitle`)} description={description} /> : null
}
