import { formatDateTime } from '@/base/format/formatDateTime'
import { uncapitalize } from '@/base/format/uncapitalize'
import { getRefusalText } from '@/i18n/getRefusalText'
import { joinWithAnd } from '@/i18n/joinWithAnd'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import {
  getLimitUpdateResultTitle,
  getLimitUpdateResultVariant,
  hasDescriptionWithoutPeriod,
  type UserLimitV2UpdateResultGroup,
} from './limitUpdateResults'

const general = 'profile.responsibleGaming.depositLimits.changeLimitErrorMessage'

/** Puts into words what came of the limits that were asked for together. */
export function useLimitResultTexts() {
  const { t } = useTranslation()
  const { code } = useLocale()

  return ({ periods, result }: UserLimitV2UpdateResultGroup) => {
    const { permissionsError, depositLimitUpdateRequest: request } = result
    const errorType = permissionsError?.errorType
    const state = request?.detailedRequestState
    const names = periods.map(period => t(`common.period.${uncapitalize(period)}`))
    const title = getLimitUpdateResultTitle(errorType, state)
    const date = request?.expectedStartDate ? formatDateTime(request.expectedStartDate * 1000, code) : ''

    function getDescription() {
      if (errorType)
        return getRefusalText(errorType, {
          group: 'profile.responsibleGaming.depositLimits.confirmation.permissionsErrorMessage',
          general,
        })
      if (periods.length > 1 && state === 'Approved')
        return t('profile.responsibleGaming.depositLimits.multiLimit.requestStatus.description.setSuccessfullyPlural')
      return getRefusalText(state, {
        group:
          periods.length > 1 && state && hasDescriptionWithoutPeriod(state)
            ? 'profile.responsibleGaming.depositLimits.multiLimit.requestStatus.description'
            : 'profile.responsibleGaming.depositLimits.confirmation.detailedUserLimitUpdateRequestState',
        general,
        values: { date, period: names[0] },
      })
    }

    return {
      variant: getLimitUpdateResultVariant(errorType, state),
      title:
        title &&
        t(`profile.responsibleGaming.depositLimits.multiLimit.requestStatus.title.${title}`, {
          periods: joinWithAnd(names),
          count: periods.length,
        }),
      description: getDescription(),
    }
  }
}
