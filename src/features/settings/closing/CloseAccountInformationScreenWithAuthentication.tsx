import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { Button } from '@/design-system/atoms/Button'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { Link } from '@/design-system/components/Link'
import { IconSource } from '@/design-system/icons'
import { TaggedText } from '@/i18n/TaggedText'
import { useTranslation } from '@/i18n/useTranslation'
import { CloseAccountWarning } from './CloseAccountWarning'

const losses = [
  { icon: IconSource.PokerChip, text: 'loyalty' },
  { icon: IconSource.SignIn, text: 'login' },
  { icon: IconSource.Wallet, text: 'balance' },
  { icon: IconSource.ChartLine, text: 'transactionHistory' },
  { icon: IconSource.UserPlus, text: 'registration' },
] as const

/** What a player loses with the account. */
export function CloseAccountInformationScreenWithAuthentication() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const hasLoyalty = useConfigurationSettings()?.features?.loyaltyEnabled

  return (
    <CloseAccountWarning>
      {losses
        .filter(({ text }) => hasLoyalty || text !== 'loyalty')
        .map(({ icon, text }) => (
          <View key={text} style={styles.loss}>
            <IconSvg source={icon} />
            <Typography.Display6 style={styles.text}>
              {t(`profile.settings.closeAccount.bulletList.${text}`)}
            </Typography.Display6>
          </View>
        ))}
      <Typography.Subtitle1>
        <TaggedText
          textKey="profile.settings.closeAccount.withdrawBalanceInformationText"
          tags={{
            a: text => (
              <Link typeStyle="subtitle1" onPress={() => navigation.navigate('WithdrawalMethodSelection')}>
                {text}
              </Link>
            ),
            strong: text => <Typography.Subtitle1 style={styles.bold}>{text}</Typography.Subtitle1>,
          }}
        />
      </Typography.Subtitle1>
      <Button
        testID="CloseAccountInformationButton"
        type="secondary"
        color="error"
        title={t('profile.settings.closeAccount.closeAccountButton')}
        onPress={() => navigation.navigate('CloseAccountConfirmation')}
      />
    </CloseAccountWarning>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  loss: { flexDirection: 'row', alignItems: 'center', gap: gridSize() },
  text: { flex: 1 },
  bold: { fontWeight: 'bold' },
}))
