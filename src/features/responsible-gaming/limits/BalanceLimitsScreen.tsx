import type { EUserLimitV2UpdateRequestState } from '@/base/enums'
import { format } from '@/base/format/format'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { LimitCardsContentLoader } from '@/common/limits/LimitCard'
import { useLimitConfigurationsRead } from '@/common/limits/useLimitConfigurations'
import { useBalanceLimitBlocksPlay } from '@/common/play/useBalanceLimitBlocksPlay'
import { ReadContent } from '@/common/reads/ReadContent'
import { joinReads } from '@/core/reading/joinReads'
import { PAGE_BY_PAGE } from '@/core/reading/paging'
import { usePagedList } from '@/core/reading/usePagedList'
import { Stamp } from '@/design-system/atoms/Stamp'
import { Note } from '@/design-system/components/Note'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetActiveBalanceLimitV2, useGetBalanceLimitUpdateRequestsByStateInfinite } from '@/store/api/balance-limits'
import type { UserLimitV2UpdateRequest } from '@/store/operations/deposit-limits'
import { BalanceLimitCard } from './BalanceLimitCard'
import { LimitRequestItem } from './LimitRequestItem'
import { LimitScreen } from './LimitScreen'

export const BalanceLimitsScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <BalanceLimitsScreen />
  </UserAuthenticationWrapper>
)

function BalanceLimitsScreen() {
  const { t } = useTranslation()
  const formatMoment = useFormatMoment()
  const { balanceLimitBlockingPlayStartsAt, isBalanceLimitBlockingPlayUpcoming, isBalanceLimitBlockingPlayEnabled } =
    useBalanceLimitBlocksPlay()
  const limit = useGetActiveBalanceLimitV2()
  const configurations = useLimitConfigurationsRead()
  const requests = usePagedList(
    useGetBalanceLimitUpdateRequestsByStateInfinite({ state: 'All', pageSize: 100 }, { query: PAGE_BY_PAGE }),
    { getItems: page => page.balanceLimitUpdateRequests, getId: request => request.id },
  )
  const failure = {
    header: t('profile.responsibleGaming.balanceLimits.errorStateHeader'),
    informationText: t('profile.responsibleGaming.balanceLimits.errorStateInformationText'),
  }

  return (
    <LimitScreen
      header={t('profile.responsibleGaming.balanceLimits.header')}
      note={
        isBalanceLimitBlockingPlayUpcoming && (
          <Note
            variant="warning"
            description={t('profile.responsibleGaming.balanceLimits.balanceLimitBlocksPlayUpcomingNoteDescription', {
              date: formatMoment(balanceLimitBlockingPlayStartsAt) ?? '',
            })}
          />
        )
      }
      information={t(
        isBalanceLimitBlockingPlayEnabled
          ? 'profile.responsibleGaming.balanceLimits.informationTextBlocksPlay'
          : 'profile.responsibleGaming.balanceLimits.informationText',
      )}
      requestsHeader={t('profile.responsibleGaming.balanceLimits.requestedLimitUpdates')}
      requests={requests}
      renderRequest={request => <BalanceLimitListItem request={request} />}
      empty={t('profile.responsibleGaming.balanceLimits.emptyStateTitle')}
      failure={failure}
    >
      <ReadContent read={joinReads({ limit, configurations })} loader={<LimitCardsContentLoader />} failure={failure}>
        {answers => (
          <BalanceLimitCard limit={answers.limit} configurations={answers.configurations.balanceLimitConfigurations} />
        )}
      </ReadContent>
    </LimitScreen>
  )
}

const stamps = {
  Approved: { type: 'success', text: 'approved' },
  Queued: { type: 'warning', text: 'queuedUnknownReason' },
  Declined: { type: 'error', text: 'declined' },
  Expired: { type: 'error', text: 'expired' },
} as const satisfies { [State in EUserLimitV2UpdateRequestState]: object }

function BalanceLimitListItem({ request }: { request: UserLimitV2UpdateRequest }) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { requestType, requestState, value } = request
  const stamp = requestState && stamps[requestState]

  return (
    <LimitRequestItem
      request={request}
      title={
        requestType === 'Cancel'
          ? t('profile.responsibleGaming.balanceLimits.cancelBalanceLimitBottomSheetTitle')
          : format(value, appLanguage)
      }
      end={stamp && <Stamp label={t(`common.detailedUserLimitUpdateRequestState.${stamp.text}`)} type={stamp.type} />}
    />
  )
}
