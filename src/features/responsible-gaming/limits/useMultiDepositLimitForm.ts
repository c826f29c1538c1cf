import { useState } from 'react'
import { Keyboard } from 'react-native'
import { getDepositLimitForPeriod } from '@/common/limits/useActiveDepositLimits'
import { useCheckDepositLimit } from '@/common/limits/useCheckDepositLimit'
import { useForm } from '@/core/base/forms/useForm'
import { useTranslation } from '@/i18n/useTranslation'
import type { EUserLimitV2Period } from '@/store/enums'
import type { ActiveDepositLimits } from '@/store/operations/deposit-limits'

export type DepositLimitValues = Partial<Record<EUserLimitV2Period, number>>

/** The form for several deposit limits at once; an empty field leaves its limit as it is. */
export function useMultiDepositLimitForm(
  periods: readonly EUserLimitV2Period[],
  limits: ActiveDepositLimits,
  onValid: (values: DepositLimitValues) => void,
) {
  const { t } = useTranslation()
  const check = useCheckDepositLimit()
  const [hasSubmitted, setHasSubmitted] = useState(false)
  const isEmpty = (values: DepositLimitValues) => periods.every(period => values[period] === undefined)

  function getError(period: EUserLimitV2Period, value?: number) {
    if (value === undefined) return undefined
    const { currentLimit, maxValue } = getDepositLimitForPeriod(limits, period) ?? {}
    const error = check(value, period, maxValue)
    if (error || value !== currentLimit?.value) return error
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
