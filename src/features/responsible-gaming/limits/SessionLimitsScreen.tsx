import { EUserLimitV2Period } from '@/base/enums'
import { MISSING } from '@/base/format/missing'
import { uncapitalize } from '@/base/format/uncapitalize'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { formatFullSessionLimit } from '@/common/limits/formatSessionLimit'
import { LimitCardsContentLoader } from '@/common/limits/LimitCard'
import { useLimitConfigurationsRead } from '@/common/limits/useLimitConfigurations'
import { ReadContent } from '@/common/reads/ReadContent'
import { joinReads } from '@/core/reading/joinReads'
import { PAGE_BY_PAGE } from '@/core/reading/paging'
import { usePagedList } from '@/core/reading/usePagedList'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import {
  useGetActiveLoginSessionLimits,
  useGetLoginSessionLimitUpdateRequestsByStateInfinite,
} from '@/store/api/login-session-limits'
import { PeriodLimitRequestItem } from './LimitRequestItem'
import { LimitScreen } from './LimitScreen'
import { SessionLimitCard } from './SessionLimitCard'
import { useSecondsSince } from './useSecondsSince'

export const SessionLimitsScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <SessionLimitsScreen />
  </UserAuthenticationWrapper>
)

function SessionLimitsScreen() {
  const { t } = useTranslation()
  const locale = useLocale()
  const limits = useGetActiveLoginSessionLimits()
  const secondsSinceRead = useSecondsSince(limits.dataUpdatedAt)
  const configurations = useLimitConfigurationsRead()
  const read = joinReads({ limits, configurations })
  const requests = usePagedList(
    useGetLoginSessionLimitUpdateRequestsByStateInfinite({ state: 'All', pageSize: 100 }, { query: PAGE_BY_PAGE }),
    { getItems: page => page.loginSessionLimitUpdateRequests, getId: request => request.id },
  )
  const failure = {
    header: t('profile.responsibleGaming.sessionLimits.errorStateHeader'),
    informationText: t('profile.responsibleGaming.sessionLimits.errorStateInformationText'),
  }

  return (
    <LimitScreen
      header={t('profile.responsibleGaming.sessionLimits.header')}
      information={t('profile.responsibleGaming.sessionLimits.informationText')}
      requestsHeader={t('profile.responsibleGaming.sessionLimits.sessionLimitRequestsHeader')}
      requests={requests}
      renderRequest={request => (
        <PeriodLimitRequestItem
          kind="sessionLimits"
          request={request}
          value={request.value ? formatFullSessionLimit(request.value, locale) : MISSING}
        />
      )}
      empty={t('profile.responsibleGaming.sessionLimits.emptyStateTitle')}
      failure={failure}
    >
      <ReadContent
        read={read}
        loader={
          <LimitCardsContentLoader
            count={configurations.data?.loginSessionLimitConfigurations?.enabledPeriods?.length}
          />
        }
        failure={failure}
      >
        {({ limits, configurations: { loginSessionLimitConfigurations: configurations = {} } }) =>
          Object.values(EUserLimitV2Period)
            .filter(period => configurations.enabledPeriods?.includes(period))
            .map(period => (
              <SessionLimitCard
                key={period}
                period={period}
                limit={limits[uncapitalize(period)]}
                secondsSinceRead={secondsSinceRead}
                configurations={configurations}
              />
            ))
        }
      </ReadContent>
    </LimitScreen>
  )
}
