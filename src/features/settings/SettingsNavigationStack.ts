import type { NoParams } from '@/core/screens/AppStack'
import { createScreens } from '@/core/screens/createScreens'
import { getModalScreenOptions, LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { translate } from '@/i18n/useTranslation'
import type { BankAccountOverviewItem } from '@/store/operations/bank-accounts'
import { hasThemeSwitching } from '@/theme'
import { AddMainBankAccountModalWithAuthentication } from '../verification/main-account/AddMainBankAccountModalWithAuthentication'
import { CurrentBankAccountConfirmationAlertFormSheet } from '../verification/main-account/CurrentBankAccountConfirmationAlertFormSheet'
import { CurrentBankAccountScreenWithAuthentication } from '../verification/main-account/CurrentBankAccountScreenWithAuthentication'
import { ChangeThemeScreenWithAuthentication } from './ChangeThemeScreenWithAuthentication'
import { CloseAccountConfirmationScreenWithAuthentication } from './closing/CloseAccountConfirmationScreenWithAuthentication'
import { CloseAccountInformationScreenWithAuthentication } from './closing/CloseAccountInformationScreenWithAuthentication'
import { CloseAccountScreenWithAuthentication } from './closing/CloseAccountScreenWithAuthentication'
import { NotificationsScreenWithAuthentication } from './notifications/NotificationsScreenWithAuthentication'
import { PasswordScreenWithAuthentication } from './password/PasswordScreenWithAuthentication'
import { ServiceContractsHistoryScreenWithAuthentication } from './service-contracts/ServiceContractsHistoryScreenWithAuthentication'
import { ServiceContractsScreenWithAuthentication } from './service-contracts/ServiceContractsScreenWithAuthentication'
import { SettingsScreenWithAuthentication } from './SettingsScreenWithAuthentication'
import { SocialAccountsScreenWithAuthentication } from './social-accounts/SocialAccountsScreenWithAuthentication'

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

export const SettingsNavigationStack = createScreens<SettingsRoutes>({
  SettingsOverview: {
    screen: () => SettingsScreenWithAuthentication,
    title: 'profile.settingsListItemTitle',
    options: LARGE_TITLE_OPTIONS,
    path: 'account/settings/:section?',
  },
  Notifications: {
    screen: () => NotificationsScreenWithAuthentication,
    title: 'profile.settings.notificationListItemTitle',
    options: LARGE_TITLE_OPTIONS,
    path: 'account/settings/notifications',
  },
  ChangeTheme: {
    screen: () => ChangeThemeScreenWithAuthentication,
    title: 'profile.settings.themeListItemTitle',
    options: LARGE_TITLE_OPTIONS,
    // Without a choice the address leads to the settings, like any unknown part of them.
    path: hasThemeSwitching() ? 'account/settings/change-theme' : undefined,
  },
  Password: {
    screen: () => PasswordScreenWithAuthentication,
    title: 'profile.settings.passwordListItemTitle',
    path: 'account/settings/change-password',
  },
  CloseAccount: {
    screen: () => CloseAccountScreenWithAuthentication,
    title: 'profile.settings.closeAccountListItemTitle',
    path: 'account/settings/close-account',
  },
  ServiceContracts: {
    screen: () => ServiceContractsScreenWithAuthentication,
    title: 'profile.settings.serviceContractsItemTitle',
  },
  ServiceContractsHistory: {
    screen: () => ServiceContractsHistoryScreenWithAuthentication,
    options: ({ route: { params } }) => ({
      title: translate('profile.settings.serviceContractsHistoryTitle', {
        serviceContractName: params.serviceContractName,
      }),
    }),
  },
  CloseAccountInformation: {
    screen: () => CloseAccountInformationScreenWithAuthentication,
    title: 'profile.settings.closeAccountListItemTitle',
  },
  CloseAccountConfirmation: {
    screen: () => CloseAccountConfirmationScreenWithAuthentication,
    title: 'profile.settings.closeAccount.closeAccountButton',
  },
  SocialAccounts: {
    screen: () => SocialAccountsScreenWithAuthentication,
    title: 'profile.settings.socialAccountsListItemTitle',
    options: LARGE_TITLE_OPTIONS,
    path: 'account/settings/social-accounts',
  },
  CurrentBankAccount: {
    screen: () => CurrentBankAccountScreenWithAuthentication,
    title: 'profile.settings.currentBankAccountListItemTitle',
  },
  AddMainBankAccount: {
    screen: () => AddMainBankAccountModalWithAuthentication,
    title: 'profile.verifications.bankAccount.addBankAccountButton',
    options: props => ({ ...getModalScreenOptions(props), headerRight: undefined }),
  },
  CurrentBankAccountConfirmationAlertFormSheet: { screen: () => CurrentBankAccountConfirmationAlertFormSheet },
})
