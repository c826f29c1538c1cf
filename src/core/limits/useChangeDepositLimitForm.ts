import { Keyboard } from 'react-native'
import { format } from '@/core/base/format'
import { useAppLanguage } from '@/core/base/useAppLanguage'
import { useForm } from '@/core/base/useForm'
import { useTranslation } from '@/i18n/useTranslation'
import type { EUserLimitV2Period } from '@/store/enums'
import { checkDepositLimit, getDepositLimitBounds } from './depositLimitRules'
import { useLimitConfigurations } from './useLimitConfigurations'
import { useUserLimitPeriodName } from './useUserLimitPeriodName'

/** As typed, or a number where the player chose a preset. */
type EnteredLimit = string | number | undefined

/** The form for a new deposit limit of one period. */
export function useChangeDepositLimitForm(
  period: EUserLimitV2Period,
  onSubmit: (limit: NonNullable<EnteredLimit>) => void | Promise<void>,
) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const periodName = useUserLimitPeriodName(period)
  const bounds = getDepositLimitBounds(period, useLimitConfigurations()?.depositLimitConfigurations)

  return useForm({
    initialValues: { limit: undefined as EnteredLimit },
    validate({ limit }) {
      const rule = checkDepositLimit(limit, bounds)
      if (!rule) return {}
      const amount = format(rule === 'minAmount' ? bounds.min : bounds.max, appLanguage)
      return {
        limit: t(`profile.responsibleGaming.depositLimits.amountValidation.${rule}`, { period: periodName, amount }),
      }
    },
    onSubmit({ limit }) {
      Keyboard.dismiss()
      return onSubmit(limit!)
    },
  })
}
