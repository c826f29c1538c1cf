import { useNavigation } from '@react-navigation/native'
import { type EUserLimitV2Period, EUserLimitV2UpdateRequestType } from '@/base/enums'
import { useTranslation } from '@/i18n/useTranslation'
import type { UserLimitV2 } from '@/store/operations/deposit-limits'
import { LimitForm } from './LimitForm'
import { useCheckDepositLimit } from './useCheckDepositLimit'
import { useUserLimitPeriodName } from './useUserLimitPeriodName'

type ChangeDepositLimitProps = {
  period: EUserLimitV2Period
  /** The limit in force. */
  depositLimit?: UserLimitV2
  /** Whether it can only be lowered for now. */
  isCoolingDown: boolean
}

/** Asks for a new deposit limit; the player confirms it in a sheet, which then begins a new form. */
export function ChangeDepositLimit({ period, depositLimit, isCoolingDown }: ChangeDepositLimitProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const periodName = useUserLimitPeriodName(period)
  const check = useCheckDepositLimit()

  return (
    <LimitForm
      label={t('profile.responsibleGaming.depositLimits.changeDepositLimitLabel', { period: periodName })}
      submitText={t('profile.responsibleGaming.depositLimits.saveDepositLimitButton', { period: periodName })}
      limitInForce={depositLimit?.currentLimit?.value}
      check={limit => check(limit, period, depositLimit, isCoolingDown)}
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
