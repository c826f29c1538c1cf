import { capitalize } from '@/base/format/capitalize'
import { format } from '@/base/format/format'
import { useChangeDepositLimit } from '@/common/limits/useChangeDepositLimit'
import { useUserLimitPeriodName } from '@/common/limits/useUserLimitPeriodName'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { BGCChangeDepositLimitConfirmationNote } from './BGCChangeDepositLimitConfirmationNote'
import { DepositLimitSheet } from './DepositLimitSheet'

/** Asks before one deposit limit is changed or cancelled. */
export function DepositLimitConfirmationFormSheet() {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { close } = useOwnScreen()
  const { period, updateRequestType, newLimit, resetForm } = useParams('DepositLimitConfirmationFormSheet')
  const periodName = useUserLimitPeriodName(period)
  const { run, isRunning } = useChangeDepositLimit()
  const action = updateRequestType === 'Cancel' ? 'cancel' : 'change'

  async function confirm() {
    await run({ change: { period, updateRequestType, value: newLimit }, onAnswer: resetForm })
    close()
  }

  return (
    <DepositLimitSheet
      title={t(`profile.responsibleGaming.depositLimits.${action}BalanceLimitBottomSheetTitle`)}
      limit={capitalize(t('actionSheets.limitOverview.depositLimitsTitle', { period: periodName }))}
      description={t(`profile.responsibleGaming.depositLimits.${action}BalanceLimitBottomSheetDescription`, {
        amount: format(newLimit ?? 0, appLanguage),
      })}
      isRunning={isRunning}
      onConfirm={confirm}
    >
      <BGCChangeDepositLimitConfirmationNote period={period} requestType={updateRequestType} newLimit={newLimit} />
    </DepositLimitSheet>
  )
}
