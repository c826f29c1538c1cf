import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native-unistyles'
import { AccountPage } from '@/common/account/AccountPage'
import { LinkRow } from '@/common/account/LinkRow'
import { RowsCard } from '@/common/layout/RowsCard'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useLicence } from '@/core/settings/useLicence'
import { Link } from '@/design-system/components/Link'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { hasThemeSwitching } from '@/theme'

/** Everything that a player can set for the account. */
export function SettingsScreenWithAuthentication() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { hasMainBankAccount, hasServiceContracts } = useLicence()
  const hasPaymentCredentials = useConfigurationSettings()?.features?.paymentSettings?.paymentCredentialsEnabled

  return (
    <AccountPage>
      <RowsCard>
        <LinkRow
          testID="NotificationsListItem"
          icon={IconSource.BellRinging}
          title={t('profile.settings.notificationListItemTitle')}
          onPress={() => navigation.navigate('Notifications')}
        />
        {hasThemeSwitching() && (
          <LinkRow
            icon={IconSource.Palette}
            title={t('profile.settings.themeListItemTitle')}
            onPress={() => navigation.navigate('ChangeTheme')}
          />
        )}
        <LinkRow
          testID="PasswordListItem"
          icon={IconSource.Password}
          title={t('profile.settings.passwordListItemTitle')}
          onPress={() => navigation.navigate('Password')}
        />
        {hasMainBankAccount && !hasPaymentCredentials && (
          <LinkRow
            testID="currentBankAccountListItem"
            icon={IconSource.Bank}
            title={t('profile.settings.currentBankAccountListItemTitle')}
            onPress={() => navigation.navigate('CurrentBankAccount')}
          />
        )}
        {hasServiceContracts && (
          <LinkRow
            testID="ServiceContractsListItem"
            icon={IconSource.File}
            title={t('profile.settings.serviceContractsItemTitle')}
            onPress={() => navigation.navigate('ServiceContracts')}
          />
        )}
        <LinkRow
          testID="SocialAccountListItem"
          icon={IconSource.SocialAccounts}
          title={t('profile.settings.socialAccountsListItemTitle')}
          onPress={() => navigation.navigate('SocialAccounts')}
        />
      </RowsCard>
      <Link
        testID="CloseAccountLink"
        typeStyle="subtitle2"
        color="neutral"
        style={styles.link}
        onPress={() => navigation.navigate('CloseAccount')}
      >
        {t('profile.settings.closeAccountLinkTitle')}
      </Link>
    </AccountPage>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  // The padding makes the link easier to press. The negative margin keeps it from taking more room.
  link: { alignSelf: 'flex-start', paddingVertical: gridSize(), marginVertical: -gridSize() },
}))
