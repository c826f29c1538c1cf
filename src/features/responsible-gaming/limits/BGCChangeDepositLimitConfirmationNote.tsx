import type { EUserLimitV2Period, EUserLimitV2UpdateRequestType } from '@/base/enums'
import { format } from '@/base/format/format'
import { uncapitalize } from '@/base/format/uncapitalize'
import { getDepositLimitForPeriod, useActiveDepositLimits } from '@/common/limits/useActiveDepositLimits'
import { useDefaultValue } from '@/common/limits/useDefaultValue'
import { useLimitConfigurations } from '@/common/limits/useLimitConfigurations'
import { useUserLimitPeriodName } from '@/common/limits/useUserLimitPeriodName'
import { useLicence } from '@/core/settings/useLicence'
import { Note } from '@/design-system/components/Note'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { compareWithDefault } from './depositLimitRules'

type BGCChangeDepositLimitConfirmationNoteProps = {
  period: EUserLimitV2Period
  requestType: EUserLimitV2UpdateRequestType
  /** Nothing for a cancellation. */
  newLimit?: number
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
  const comparison = compareWithDefault(newLimit, activeLimit, defaultValue)
  if (!comparison) return null

  const texts = `profile.responsibleGaming.depositLimits.confirmation.${uncapitalize(requestType)}` as const
  const description = t(`${texts}.noteBody.${comparison}`, {
    amount: format(newLimit, appLanguage),
    defaultValue: format(defaultValue, appLanguage),
    period: periodName,
    count: cooldownDays,
  })
  // The request then waits for the bank first, whose answer the commission needs.
  const isBankAsked = !!newLimit && newLimit > defaultValue
  const title = t(isBankAsked ? 'profile.responsibleGaming.depositLimits.exceedRequest.title' : `${texts}.noteTitle`)
  return description ? <Note variant="error" title={title} titleNumberOfLines={0} description={description} /> : null
}
