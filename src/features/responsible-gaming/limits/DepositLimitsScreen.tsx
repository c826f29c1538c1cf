import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { useZendeskLimitsMessaging } from '@/common/support/useZendeskLimitsMessaging'
import { ZendeskChatFloatingActionButton } from '@/common/support/ZendeskChatFloatingActionButton'
import { mapRead } from '@/core/reading/mapRead'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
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
          <PeriodLimitRequestItem kind="depositLimits" request={request} value={format(request.value, appLanguage)} />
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
