import { useNavigation } from '@react-navigation/native'
import { useTranslation } from '@/i18n/useTranslation'
import { type EUserLimitV2Period, EUserLimitV2UpdateRequestType } from '@/store/enums'
import { LimitForm } from './LimitForm'
import { useCheckDepositLimit } from './useCheckDepositLimit'
import { useUserLimitPeriodName } from './useUserLimitPeriodName'

type ChangeDepositLimitProps = {
  period: EUserLimitV2Period
  /** The highest limit that the back end accepts. */
  maxValue?: number
}

/** Asks for a new deposit limit; the player confirms it in a sheet, which then begins a new form. */
export function ChangeDepositLimit({ period, maxValue }: ChangeDepositLimitProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const periodName = useUserLimitPeriodName(period)
  const check = useCheckDepositLimit()

  return (
    <LimitForm
      label={t('profile.responsibleGaming.depositLimits.changeDepositLimitLabel', { period: periodName })}
      submitText={t('profile.responsibleGaming.depositLimits.saveDepositLimitButton', { period: periodName })}
      check={limit => check(limit, period, maxValue)}
      onSubmit={(newLimit, resetForm) =>
        navigation.navigate('DepositLimitConfirmationFormSheet', {
          updateRequestType: EUserLimitV2UpdateRequestType.Update,
          period,
          newLimit,
          resetForm,
        })
      }
    />
  )
}
