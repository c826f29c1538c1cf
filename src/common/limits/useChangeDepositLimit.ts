import { format } from '@/base/format/format'
import { uncapitalize } from '@/base/format/uncapitalize'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetActiveDepositLimitsHook, useRequestDepositLimitUpdateHook } from '@/store/api/deposit-limits'
import { getDepositLimitForPeriod } from './useActiveDepositLimits'
import { useChangeLimit } from './useChangeLimit'

/** Changes or cancels one deposit limit: `run({ change: { period, updateRequestType, value } })`. */
export function useChangeDepositLimit() {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const formatMoment = useFormatMoment()
  const readLimits = useGetActiveDepositLimitsHook()

  return useChangeLimit({
    changes: ['depositLimits'],
    send: useRequestDepositLimitUpdateHook(),
    readLimit: async ({ period }) => period && getDepositLimitForPeriod(await readLimits(), period),
    toastId: 'ChangeDepositLimitToast',
    refusal: {
      group: 'profile.responsibleGaming.depositLimits.confirmation.permissionsErrorMessage',
      general: 'profile.responsibleGaming.depositLimits.changeLimitErrorMessage',
    },
    getTexts({ period, value = 0 }, { depositLimitUpdateRequest }) {
      return {
        states: {
          group: 'profile.responsibleGaming.depositLimits.confirmation.detailedUserLimitUpdateRequestState',
          values: {
            period: period && t(`common.period.${uncapitalize(period)}`),
            date: formatMoment(depositLimitUpdateRequest?.expectedStartDate) ?? '',
            amount: format(value, appLanguage),
          },
        },
      }
    },
  })
}
