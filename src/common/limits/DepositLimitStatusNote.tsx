import { useNavigation } from '@react-navigation/native'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { EDetailedUserLimitV2Status } from '@/base/enums'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { useLicence } from '@/core/settings/useLicence'
import { Button } from '@/design-system/atoms/Button'
import { Note } from '@/design-system/components/Note'
import { useTranslation } from '@/i18n/useTranslation'
import type { UserLimitV2 } from '@/store/operations/deposit-limits'
import { useDetailedUserLimitStatus } from './overview/useDetailedUserLimitStatus'

/** The support chat in which a player talks about a requested limit. */
export type LimitsChat = {
  openZendeskMessaging: (player: { email: string; name: string; externalId: string }) => unknown
  isZendeskLoading: boolean
}

type DepositLimitStatusNoteProps = LimitsChat & { depositLimit?: UserLimitV2; style?: StyleProp<ViewStyle> }

/** What a pending change waits for, with the button that moves it on. */
export function DepositLimitStatusNote({
  depositLimit,
  openZendeskMessaging,
  isZendeskLoading,
  style,
}: DepositLimitStatusNoteProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { email = '', fullName = '' } = useAuthenticatedStartup() ?? {}
  const { hasLimitChat } = useLicence()
  const description = useDetailedUserLimitStatus(depositLimit)
  const detailedStatus = depositLimit?.currentLimit?.detailedStatus
  const requestId = depositLimit?.upcomingLimit?.updateRequestId
  if (!description) return null

  return (
    <Note
      variant="info"
      title={t('profile.responsibleGaming.depositLimits.statusNoteTitle')}
      description={description}
      style={[styles.note, style]}
    >
      {detailedStatus === EDetailedUserLimitV2Status.AwaitingResponsibleGamingTestResponse && (
        <Button
          mini
          color="info"
          title={t('profile.responsibleGaming.depositLimits.startTestButton')}
          onPress={() => navigation.navigate('ResponsibleGamingTest', { limitUpdateRequestId: requestId })}
        />
      )}
      {detailedStatus === EDetailedUserLimitV2Status.AwaitingResponsibleGamingContactMoment &&
        !!requestId &&
        hasLimitChat && (
          <Button
            mini
            color="info"
            title={t('profile.responsibleGaming.depositLimits.openChatButton')}
            loading={isZendeskLoading}
            onPress={() => openZendeskMessaging({ email, name: fullName, externalId: String(requestId) })}
          />
        )}
    </Note>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  note: { minHeight: { portrait: gridSize(10) } },
}))
