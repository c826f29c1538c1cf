import { useState } from 'react'
import { Keyboard } from 'react-native'
import type { EUserLimitV2Period } from '@/base/enums'
import { useForm } from '@/base/forms/useForm'
import { getLimitActions, isUnchanged } from '@/common/limits/getLimitCard'
import { getDepositLimitForPeriod } from '@/common/limits/useActiveDepositLimits'
import { useCheckDepositLimit } from '@/common/limits/useCheckDepositLimit'
import { useLicence } from '@/core/settings/useLicence'
import { useTranslation } from '@/i18n/useTranslation'
import type { ActiveDepositLimits } from '@/store/operations/deposit-limits'
import { hasGeneralBan } from './depositLimitRules'

export type DepositLimitValues = Partial<Record<EUserLimitV2Period, number>>

/** The form for several deposit limits at once; an empty field leaves its limit as it is. */
export function useMultiDepositLimitForm(
  periods: readonly EUserLimitV2Period[],
  limits: ActiveDepositLimits,
  onValid: (values: DepositLimitValues) => void,
) {
  const { t } = useTranslation()
  const check = useCheckDepositLimit()
  const suppressCooldownWarning = hasGeneralBan(useLicence(), limits)
  const [hasSubmitted, setHasSubmitted] = useState(false)
  const isEmpty = (values: DepositLimitValues) => periods.every(period => values[period] === undefined)

  function getError(period: EUserLimitV2Period, value?: number) {
    if (value === undefined) return undefined
    const limit = getDepositLimitForPeriod(limits, period)
    const { isCoolingDown } = getLimitActions(limit, undefined, { suppressCooldownWarning })
    const error = check(value, period, limit, isCoolingDown)
    if (error || !isUnchanged(value, limit)) return error
    return t('profile.responsibleGaming.depositLimits.multiLimit.notSameAsCurrent')
  }

  const form = useForm<DepositLimitValues>({
    initialValues: {},
    validate: values => Object.fromEntries(periods.map(period => [period, getError(period, values[period])])),
    onSubmit(values) {
      if (isEmpty(values)) return
      Keyboard.dismiss()
      onValid(values)
    },
  })

  return {
    ...form,
    showAtLeastOneError: hasSubmitted && isEmpty(form.values),
    handleSubmit() {
      setHasSubmitted(true)
      return form.handleSubmit()
    },
  }
}
