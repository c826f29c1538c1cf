import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { useNow } from '@/base/time/useNow'
import { ReadContent } from '@/common/reads/ReadContent'
import { useAuthenticatedStartupRead } from '@/core/account/useAuthenticatedStartup'
import { useBalance } from '@/core/account/useBalance'
import { useProfile } from '@/core/account/useProfile'
import { joinReads } from '@/core/reading/joinReads'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useLicence } from '@/core/settings/useLicence'
import { Typography } from '@/design-system/atoms/Typography'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetUserBalanceBettingInfo } from '@/store/api/account'
import { isPlayerAtRisk } from './isPlayerAtRisk'
import { SessionDetailsCard } from './SessionDetailsCard'
import { SessionDetailsContentLoader } from './SessionDetailsContentLoader'

type SessionDetailsProps = { showResponsibleGamingLink?: boolean; showOnlyForRiskUsers?: boolean }

/** How the login session has gone so far, for players under the Dutch licence. */
export function SessionDetails({
  showResponsibleGamingLink = false,
  showOnlyForRiskUsers = false,
}: SessionDetailsProps) {
  const { t } = useTranslation()
  const now = useNow()
  const youngAdultAge = useConfigurationSettings()?.regulatorSettings.youngAdultAge
  const enabled = useLicence().hasSessionDetails
  const balance = useBalance({ enabled })
  const betting = useGetUserBalanceBettingInfo({ query: { enabled } })
  const profile = useProfile({ enabled: enabled && showOnlyForRiskUsers })
  const startup = useAuthenticatedStartupRead({ enabled })

  if (!enabled) return null

  const isPlayerLoading = profile.isLoading || startup.isLoading
  const birthdate = profile.data?.identity?.ksaUserIdentity?.birthdate
  // If the player's data could not be read, the player may be at risk, so the figures are shown.
  const isAtRisk = !startup.data || isPlayerAtRisk({ ...startup.data, birthdate, youngAdultAge }, now)
  if (showOnlyForRiskUsers && !isAtRisk && !isPlayerLoading) return null

  return (
    <View style={styles.column}>
      <Typography.Display4 style={styles.title}>{t('profile.sessionDetails.title')}</Typography.Display4>
      {isPlayerLoading ? (
        <SessionDetailsContentLoader />
      ) : (
        <ReadContent
          read={joinReads({ balance, betting })}
          loader={<SessionDetailsContentLoader />}
          failure={{
            header: t('profile.sessionDetails.errorStateHeader'),
            informationText: t('profile.sessionDetails.errorStateInformationText'),
          }}
        >
          {figures => <SessionDetailsCard {...figures} showResponsibleGamingLink={showResponsibleGamingLink} />}
        </ReadContent>
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  column: { gap: gridSize(2) },
  title: { fontWeight: 'bold' },
}))
