import type { NoParams, StackProps } from '@/core/screens/AppStack'
import { getModalScreenOptions, LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { FORM_SHEET_SCREEN_OPTIONS } from '@/core/screens/sheetOptions'
import { translate } from '@/i18n/useTranslation'
import type { BankAccountOverviewItem } from '@/store/records/bank-accounts'

export type SettingsRoutes = {
  SettingsOverview: NoParams
  Notifications: NoParams
  ChangeTheme: NoParams
  Password: NoParams
  CloseAccount: NoParams
  ServiceContracts: NoParams
  ServiceContractsHistory: { serviceContractId: number; serviceContractName: string }
  CloseAccountInformation: undefined
  CloseAccountConfirmation: undefined
  SocialAccounts: NoParams
  CurrentBankAccount: undefined
  AddMainBankAccount: undefined
  CurrentBankAccountConfirmationAlertFormSheet: BankAccountOverviewItem
}

export function SettingsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  const closeAccountOptions = { title: translate('profile.settings.closeAccountListItemTitle') }
  return (
    <Stack.Group>
      <Stack.Screen
        name="SettingsOverview"
        options={{ ...LARGE_TITLE_OPTIONS, title: translate('profile.settingsListItemTitle') }}
        getComponent={() => require('./SettingsScreenWithAuthentication').SettingsScreenWithAuthentication}
      />
      <Stack.Screen
        name="Notifications"
        options={{ ...LARGE_TITLE_OPTIONS, title: translate('profile.settings.notificationListItemTitle') }}
        getComponent={() =>
          require('./notifications/NotificationsScreenWithAuthentication').NotificationsScreenWithAuthentication
        }
      />
      <Stack.Screen
        name="ChangeTheme"
        options={{ ...LARGE_TITLE_OPTIONS, title: translate('profile.settings.themeListItemTitle') }}
        getComponent={() => require('./ChangeThemeScreenWithAuthentication').ChangeThemeScreenWithAuthentication}
      />
      <Stack.Screen
        name="Password"
        options={{ title: translate('profile.settings.passwordListItemTitle') }}
        getComponent={() => require('./password/PasswordScreenWithAuthentication').PasswordScreenWithAuthentication}
      />
      <Stack.Screen
        name="CloseAccount"
        options={closeAccountOptions}
        getComponent={() =>
          require('./closing/CloseAccountScreenWithAuthentication').CloseAccountScreenWithAuthentication
        }
      />
      <Stack.Screen
        name="ServiceContracts"
        options={{ title: translate('profile.settings.serviceContractsItemTitle') }}
        getComponent={() =>
          require('./service-contracts/ServiceContractsScreenWithAuthentication')
            .ServiceContractsScreenWithAuthentication
        }
      />
      <Stack.Screen
        name="ServiceContractsHistory"
        options={({ route: { params } }) => ({
          title: translate('profile.settings.serviceContractsHistoryTitle', {
            serviceContractName: params.serviceContractName,
          }),
        })}
        getComponent={() =>
          require('./service-contracts/ServiceContractsHistoryScreenWithAuthentication')
            .ServiceContractsHistoryScreenWithAuthentication
        }
      />
      <Stack.Screen
        name="CloseAccountInformation"
        options={closeAccountOptions}
        getComponent={() =>
          require('./closing/CloseAccountInformationScreenWithAuthentication')
            .CloseAccountInformationScreenWithAuthentication
        }
      />
      <Stack.Screen
        name="CloseAccountConfirmation"
        options={closeAccountOptions}
        getComponent={() =>
          require('./closing/CloseAccountConfirmationScreenWithAuthentication')
            .CloseAccountConfirmationScreenWithAuthentication
        }
      />
      <Stack.Screen
        name="SocialAccounts"
        options={{ ...LARGE_TITLE_OPTIONS, title: translate('profile.settings.socialAccountsListItemTitle') }}
        getComponent={() =>
          require('./social-accounts/SocialAccountsScreenWithAuthentication').SocialAccountsScreenWithAuthentication
        }
      />
      <Stack.Screen
        name="CurrentBankAccount"
        options={{ title: translate('profile.settings.currentBankAccountListItemTitle') }}
        getComponent={() =>
          require('../verification/main-account/CurrentBankAccountScreenWithAuthentication')
            .CurrentBankAccountScreenWithAuthentication
        }
      />
      <Stack.Screen
        name="AddMainBankAccount"
        options={props => ({
          ...getModalScreenOptions(props),
          headerRight: undefined,
          title: translate('profile.settings.currentBankAccountListItemTitle'),
        })}
        getComponent={() =>
          require('../verification/main-account/AddMainBankAccountModalWithAuthentication')
            .AddMainBankAccountModalWithAuthentication
        }
      />
      <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
        <Stack.Screen
          name="CurrentBankAccountConfirmationAlertFormSheet"
          getComponent={() =>
            require('../verification/main-account/CurrentBankAccountConfirmationAlertFormSheet')
              .CurrentBankAccountConfirmationAlertFormSheet
          }
        />
      </Stack.Group>
    </Stack.Group>
  )
}
