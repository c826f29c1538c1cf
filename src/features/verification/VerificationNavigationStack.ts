import type { EPaymentCredentialType } from '@/base/enums'
import type { NoParams } from '@/core/screens/AppStack'
import { createScreens } from '@/core/screens/createScreens'
import { getModalScreenOptions, LARGE_TITLE_OPTIONS, OUTSIDE_PAGE_OPTIONS } from '@/core/screens/screenOptions'
import { translate } from '@/i18n/useTranslation'
import type { WalletVerificationEntry } from '@/store/operations/verifications'
import { AddressVerificationScreenWithAuthentication } from './address/AddressVerificationScreenWithAuthentication'
import { AddBankAccountModalWithAuthentication } from './bank-accounts/AddBankAccountModalWithAuthentication'
import { AddBankAccountOptionsScreenWithAuthentication } from './bank-accounts/AddBankAccountOptionsScreenWithAuthentication'
import { ArchiveBankAccountModalWithAuthentication } from './bank-accounts/ArchiveBankAccountModalWithAuthentication'
import { BankAccountSelectionScreenWithAuthentication } from './bank-accounts/BankAccountSelectionScreenWithAuthentication'
import { BankAccountVerificationWithBankScreenWithAuthentication } from './bank-accounts/BankAccountVerificationWithBankScreenWithAuthentication'
import { BankVerificationScreenWithAuthentication } from './bank-accounts/BankVerificationScreenWithAuthentication'
import { getArchiveButtonOptions } from './bank-accounts/getArchiveButtonOptions'
import { VerificationsScreenWithAuthentication } from './centre/VerificationsScreenWithAuthentication'
import { FinancialVerificationScreenWithAuthentication } from './financial/FinancialVerificationScreenWithAuthentication'
import { CheckinVerificationScreenWithAuthentication } from './identity/CheckinVerificationScreenWithAuthentication'
import { IdentityVerificationScreenWithAuthentication } from './identity/IdentityVerificationScreenWithAuthentication'
import { UploadIdentityVerificationDocumentsScreen } from './identity/UploadIdentityVerificationDocumentsScreen'
import { VeridasVerificationScreenWithAuthentication } from './identity/VeridasVerificationScreenWithAuthentication'
import { AddPaymentCredentialScreen } from './payment-credentials/AddPaymentCredentialScreen'
import { ArchivePaymentCredentialFormSheet } from './payment-credentials/ArchivePaymentCredentialFormSheet'
import { getCredentialTypeName } from './payment-credentials/getCredentialTypeName'
import { PaymentCredentialActionsWithAuthentication } from './payment-credentials/PaymentCredentialActionsWithAuthentication'
import { PaymentCredentialDetailsWithAuthentication } from './payment-credentials/PaymentCredentialDetailsWithAuthentication'
import { PaymentCredentialsWithAuthentication } from './payment-credentials/PaymentCredentialsWithAuthentication'
import { UploadPaymentCredentialDocumentsScreen } from './payment-credentials/UploadPaymentCredentialDocumentsScreen'
import { MicroblinkVerificationScreenWithAuthentication } from './scan/MicroblinkVerificationScreenWithAuthentication'
import { WalletSelectionScreenWithAuthentication } from './wallets/WalletSelectionScreenWithAuthentication'
import { WalletVerificationScreenWithAuthentication } from './wallets/WalletVerificationScreenWithAuthentication'

type BankAccountParams = { bankAccountNumber: string }

export type VerificationRoutes = {
  VerificationsOverview: undefined | { languageCode?: string; section?: string }
  IdentityVerification: undefined
  UploadIdentityVerificationDocuments: undefined
  AddressVerification: undefined | { languageCode?: string; isIdinReturn?: string }
  BankAccountSelection: NoParams
  BankAccountVerification: BankAccountParams
  BankAccountVerificationWithBank: undefined
  AddBankAccountOptions: undefined
  AddBankAccount: undefined
  ArchiveBankAccount: BankAccountParams
  WalletSelection: undefined
  WalletVerification: NonNullable<WalletVerificationEntry['wallet']>
  CheckinVerification: undefined
  VeridasVerification: undefined
  MicroblinkVerification: undefined
  FinancialVerification: undefined
  PaymentCredentials: undefined
  PaymentCredentialActions: { type: EPaymentCredentialType; credentialId?: number }
  AddPaymentCredential: { type: EPaymentCredentialType }
  UploadPaymentCredentialDocuments: { credentialId: number }
  PaymentCredentialDetails: { credentialId: number }
  ArchivePaymentCredentialFormSheet: { credentialId: number; type: EPaymentCredentialType }
}

export const VerificationNavigationStack = createScreens<VerificationRoutes>({
  VerificationsOverview: {
    screen: () => VerificationsScreenWithAuthentication,
    title: 'profile.verificationsListItemTitle',
    options: LARGE_TITLE_OPTIONS,
    path: 'account/verifications/:section?',
  },
  IdentityVerification: {
    screen: () => IdentityVerificationScreenWithAuthentication,
    title: 'profile.verifications.identityListItemTitle',
  },
  UploadIdentityVerificationDocuments: {
    screen: () => UploadIdentityVerificationDocumentsScreen,
    title: 'profile.verifications.uploadIdentityVerificationDocumentsScreenTitle',
  },
  AddressVerification: {
    screen: () => AddressVerificationScreenWithAuthentication,
    title: 'profile.verifications.addressListItemTitle',
    path: 'account/verifications/address',
  },
  BankAccountSelection: {
    screen: () => BankAccountSelectionScreenWithAuthentication,
    title: 'profile.verifications.bankAccountListItemTitle',
    path: 'account/verifications/bank-account',
  },
  BankAccountVerification: {
    screen: () => BankVerificationScreenWithAuthentication,
    title: 'profile.verifications.bankAccountListItemTitle',
    options: ({ navigation, route }) =>
      getArchiveButtonOptions(() => navigation.navigate('ArchiveBankAccount', route.params)),
  },
  BankAccountVerificationWithBank: {
    screen: () => BankAccountVerificationWithBankScreenWithAuthentication,
    title: 'profile.verifications.bankAccountListItemTitle',
    options: OUTSIDE_PAGE_OPTIONS,
  },
  AddBankAccountOptions: {
    screen: () => AddBankAccountOptionsScreenWithAuthentication,
    title: 'profile.verifications.bankAccountListItemTitle',
  },
  AddBankAccount: {
    screen: () => AddBankAccountModalWithAuthentication,
    title: 'profile.verifications.bankAccount.addBankAccountButton',
    options: props => ({ ...getModalScreenOptions(props), headerRight: undefined }),
  },
  ArchiveBankAccount: {
    screen: () => ArchiveBankAccountModalWithAuthentication,
    title: 'profile.verifications.bankAccountListItemTitle',
    options: props => ({ ...getModalScreenOptions(props), headerRight: undefined }),
  },
  WalletSelection: {
    screen: () => WalletSelectionScreenWithAuthentication,
    title: 'profile.verifications.walletListItemTitle',
  },
  WalletVerification: {
    screen: () => WalletVerificationScreenWithAuthentication,
    title: 'profile.verifications.walletListItemTitle',
  },
  CheckinVerification: {
    screen: () => CheckinVerificationScreenWithAuthentication,
    title: 'profile.verifications.checkinVerificationScreenTitle',
    options: OUTSIDE_PAGE_OPTIONS,
  },
  VeridasVerification: {
    screen: () => VeridasVerificationScreenWithAuthentication,
    title: 'profile.verifications.veridasVerificationScreenTitle',
    options: OUTSIDE_PAGE_OPTIONS,
  },
  MicroblinkVerification: {
    screen: () => MicroblinkVerificationScreenWithAuthentication,
    title: 'profile.verifications.microblinkVerificationScreenTitle',
    options: { orientation: 'portrait' },
  },
  FinancialVerification: {
    screen: () => FinancialVerificationScreenWithAuthentication,
    title: 'profile.verifications.financialListItemTitle',
  },
  PaymentCredentials: {
    screen: () => PaymentCredentialsWithAuthentication,
    title: 'profile.verifications.paymentCredentialsListItemTitle',
  },
  PaymentCredentialActions: {
    screen: () => PaymentCredentialActionsWithAuthentication,
    options: ({ route }) => ({
      title: translate('profile.verifications.addPaymentCredentialActionsScreenTitle', {
        credentialType: getCredentialTypeName(route.params.type),
      }),
    }),
  },
  AddPaymentCredential: {
    screen: () => AddPaymentCredentialScreen,
    options: ({ route }) => ({
      title: translate('profile.verifications.addPaymentCredentialScreenTitle', {
        credentialType: getCredentialTypeName(route.params.type),
      }),
    }),
  },
  UploadPaymentCredentialDocuments: {
    screen: () => UploadPaymentCredentialDocumentsScreen,
    title: 'profile.verifications.uploadPaymentCredentialDocumentsScreenTitle',
  },
  PaymentCredentialDetails: {
    screen: () => PaymentCredentialDetailsWithAuthentication,
    title: 'profile.verifications.paymentCredentialDetailsScreenTitle',
  },
  ArchivePaymentCredentialFormSheet: { screen: () => ArchivePaymentCredentialFormSheet },
})
