import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ZendeskChatFloatingActionButton } from '@/common/account/ZendeskChatFloatingActionButton'
import { UserAuthenticationWrapper } from '@/common/UserAuthenticationWrapper'
import { format } from '@/core/base/format'
import { useAppLanguage } from '@/core/base/useAppLanguage'
import { mapRead } from '@/core/reading/mapRead'
import { useZendeskLimitsMessaging } from '@/core/support/useZendeskLimitsMessaging'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetDepositLimitUpdateRequestsByState } from '@/store/api/deposit-limits'
import { DepositLimitCards } from './DepositLimitCards'
import { PeriodLimitRequestItem } from './LimitRequestItem'
import { LimitScreen } from './LimitScreen'

export const DepositLimitsScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <DepositLimitsScreen />
  </UserAuthenticationWrapper>
)

function DepositLimitsScreen() {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const chat = useZendeskLimitsMessaging()
  const requests = useGetDepositLimitUpdateRequestsByState({ state: 'All', pageSize: 100, currentPage: 0 })

  return (
    <View style={styles.screen}>
      <LimitScreen
        header={t('profile.responsibleGaming.depositLimits.depositLimitsHeader')}
        information={t('profile.responsibleGaming.depositLimits.informationText')}
        requestsHeader={t('profile.responsibleGaming.depositLimits.depositLimitRequestsHeader')}
        requests={mapRead(requests, answer => answer.depositLimitUpdateRequests ?? [])}
        renderRequest={request => (
          <PeriodLimitRequestItem
            kind="depositLimits"
            request={request}
            value={format(request.value ?? 0, appLanguage)}
          />
        )}
        empty={t('profile.responsibleGaming.depositLimits.depositLimitRequestsEmptyStateTitle')}
        failure={{
          header: t('profile.responsibleGaming.depositLimits.depositLimitRequestsErrorStateHeader'),
          informationText: t('profile.responsibleGaming.depositLimits.depositLimitRequestsErrorStateInformationText'),
        }}
        footer={chat.hasBeenOpened && <View style={styles.belowChat} />}
      >
        <DepositLimitCards
          openZendeskMessaging={chat.openZendeskForExternalId}
          isZendeskLoading={chat.isInitializing}
        />
      </LimitScreen>
      <ZendeskChatFloatingActionButton visible={chat.hasBeenOpened} onPress={chat.openCurrentlyLoggedInZendesk} />
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  screen: { flex: 1 },
  // The last rows stay clear of the chat button.
  belowChat: { height: gridSize(10) },
}))
