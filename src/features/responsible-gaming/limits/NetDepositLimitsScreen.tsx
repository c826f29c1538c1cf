import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native-unistyles'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { NetDepositLimitCard } from '@/common/limits/NetDepositLimitCard'
import { ReadContent } from '@/common/reads/ReadContent'
import { refreshLimits } from '@/core/reading/refreshes'
import { useRefreshInFront } from '@/core/reading/useRefreshInFront'
import { goBackOrHome } from '@/core/screens/goBackOrHome'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Typography } from '@/design-system/atoms/Typography'
import { Link } from '@/design-system/components/Link'
import { Note } from '@/design-system/components/Note'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { TaggedText } from '@/i18n/TaggedText'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetActiveNetDepositLimits } from '@/store/api/net-deposit-limits'
import { LimitColumn } from './LimitColumn'

export const NetDepositLimitsScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <NetDepositLimitsScreen />
  </UserAuthenticationWrapper>
)

/** Explains the limit on deposits less withdrawals, which only a look at the player's finances can raise. */
function NetDepositLimitsScreen() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  useRefreshInFront(refreshLimits)

  return (
    <SafeAreaScrollView>
      <ReadContent
        read={useGetActiveNetDepositLimits()}
        loader={<ActivityIndicator />}
        failure={{
          header: t('profile.responsibleGaming.netDepositLimit.errorStateHeader'),
          informationText: t('profile.responsibleGaming.netDepositLimit.errorStateInformationText'),
          goBack: () => goBackOrHome(navigation),
        }}
      >
        {({ monthly }) => (
          <LimitColumn>
            <Typography.Display3 role="heading" style={styles.bold}>
              {t('profile.responsibleGaming.netDepositLimit.netDepositLimitHeader')}
            </Typography.Display3>
            <Typography.Display6 style={styles.bold}>
              {t('profile.responsibleGaming.netDepositLimit.setLimitTitle')}
            </Typography.Display6>
            <Typography.Subtitle1>
              <TaggedText
                textKey="profile.responsibleGaming.netDepositLimit.informationText"
                tags={{
                  a: text => (
                    <Link typeStyle="subtitle1" onPress={() => navigation.navigate('HelpOverview')}>
                      {text}
                    </Link>
                  ),
                }}
              />
            </Typography.Subtitle1>
            <Note
              variant="info"
              titleNumberOfLines={0}
              title={t('profile.responsibleGaming.netDepositLimit.requestLimitNoteTitle')}
              description={t('profile.responsibleGaming.netDepositLimit.requestLimitNoteBody')}
            />
            <NetDepositLimitCard netDepositLimit={monthly} />
          </LimitColumn>
        )}
      </ReadContent>
    </SafeAreaScrollView>
  )
}

const styles = StyleSheet.create({ bold: { fontWeight: 'bold' } })
