import type { NoParams, StackProps } from '@/core/screens/AppStack'
import { getModalScreenOptions, LARGE_TITLE_OPTIONS, OUTSIDE_PAGE_OPTIONS } from '@/core/screens/screenOptions'
import { FORM_SHEET_SCREEN_OPTIONS } from '@/core/screens/sheetOptions'
import { translate } from '@/i18n/useTranslation'
import type { EPaymentCredentialType } from '@/store/enums'
import type { WalletVerificationEntry } from '@/store/records/verifications'
import { getArchiveButtonOptions } from './bank-accounts/getArchiveButtonOptions'
import { getCredentialTypeName } from './payment-credentials/getCredentialTypeName'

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

export function VerificationNavigationStack({ Stack }: StackProps) {
  'use no memo'
  const bankAccountTitle = translate('profile.verifications.bankAccountListItemTitle')
  return (
    <Stack.Group>
      <Stack.Screen
        name="VerificationsOverview"
        getComponent={() =>
          require('./centre/VerificationsScreenWithAuthentication').VerificationsScreenWithAuthentication
        }
        options={{ ...LARGE_TITLE_OPTIONS, title: translate('profile.verificationsListItemTitle') }}
      />
      <Stack.Screen
        name="IdentityVerification"
        getComponent={() =>
          require('./identity/IdentityVerificationScreenWithAuthentication')
            .IdentityVerificationScreenWithAuthentication
        }
        options={{ title: translate('profile.verifications.identityListItemTitle') }}
      />
      <Stack.Screen
        name="UploadIdentityVerificationDocuments"
        getComponent={() =>
          require('./identity/UploadIdentityVerificationDocumentsScreen').UploadIdentityVerificationDocumentsScreen
        }
        options={{ title: translate('profile.verifications.uploadIdentityVerificationDocumentsScreenTitle') }}
      />
      <Stack.Screen
        name="AddressVerification"
        getComponent={() =>
          require('./address/AddressVerificationScreenWithAuthentication').AddressVerificationScreenWithAuthentication
        }
        options={{ title: translate('profile.verifications.addressListItemTitle') }}
      />
      <Stack.Screen
        name="BankAccountSelection"
        getComponent={() =>
          require('./bank-accounts/BankAccountSelectionScreenWithAuthentication')
            .BankAccountSelectionScreenWithAuthentication
        }
        options={{ title: bankAccountTitle }}
      />
      <Stack.Screen
        name="BankAccountVerification"
        getComponent={() =>
          require('./bank-accounts/BankVerificationScreenWithAuthentication').BankVerificationScreenWithAuthentication
        }
        options={({ navigation, route }) => ({
          ...getArchiveButtonOptions(() => navigation.navigate('ArchiveBankAccount', route.params)),
          title: bankAccountTitle,
        })}
      />
      <Stack.Screen
        name="BankAccountVerificationWithBank"
        getComponent={() =>
          require('./bank-accounts/BankAccountVerificationWithBankScreenWithAuthentication')
            .BankAccountVerificationWithBankScreenWithAuthentication
        }
        options={{ ...OUTSIDE_PAGE_OPTIONS, title: bankAccountTitle }}
      />
      <Stack.Screen
        name="AddBankAccountOptions"
        getComponent={() =>
          require('./bank-accounts/AddBankAccountOptionsScreenWithAuthentication')
            .AddBankAccountOptionsScreenWithAuthentication
        }
        options={{ title: bankAccountTitle }}
      />
      <Stack.Screen
        name="AddBankAccount"
        getComponent={() =>
          require('./bank-accounts/AddBankAccountModalWithAuthentication').AddBankAccountModalWithAuthentication
        }
        options={props => ({ ...getModalScreenOptions(props), headerRight: undefined, title: bankAccountTitle })}
      />
      <Stack.Screen
        name="ArchiveBankAccount"
        getComponent={() =>
          require('./bank-accounts/ArchiveBankAccountModalWithAuthentication').ArchiveBankAccountModalWithAuthentication
        }
        options={props => ({ ...getModalScreenOptions(props), headerRight: undefined, title: bankAccountTitle })}
      />
      <Stack.Screen
        name="WalletSelection"
        getComponent={() =>
          require('./wallets/WalletSelectionScreenWithAuthentication').WalletSelectionScreenWithAuthentication
        }
        options={{ title: translate('profile.verifications.walletListItemTitle') }}
      />
      <Stack.Screen
        name="WalletVerification"
        getComponent={() =>
          require('./wallets/WalletVerificationScreenWithAuthentication').WalletVerificationScreenWithAuthentication
        }
        options={{ title: translate('profile.verifications.walletListItemTitle') }}
      />
      <Stack.Screen
        name="CheckinVerification"
        getComponent={() =>
          require('./identity/CheckinVerificationScreenWithAuthentication').CheckinVerificationScreenWithAuthentication
        }
        options={{ ...OUTSIDE_PAGE_OPTIONS, title: translate('profile.verifications.checkinVerificationScreenTitle') }}
      />
      <Stack.Screen
        name="VeridasVerification"
        getComponent={() =>
          require('./identity/VeridasVerificationScreenWithAuthentication').VeridasVerificationScreenWithAuthentication
        }
        options={{ ...OUTSIDE_PAGE_OPTIONS, title: translate('profile.verifications.veridasVerificationScreenTitle') }}
      />
      <Stack.Screen
        name="MicroblinkVerification"
        getComponent={() =>
          require('./scan/MicroblinkVerificationScreenWithAuthentication')
            .MicroblinkVerificationScreenWithAuthentication
        }
        options={{
          title: translate('profile.verifications.microblinkVerificationScreenTitle'),
          orientation: 'portrait',
        }}
      />
      <Stack.Screen
        name="FinancialVerification"
        getComponent={() =>
          require('./financial/FinancialVerificationScreenWithAuthentication')
            .FinancialVerificationScreenWithAuthentication
        }
        options={{ title: translate('profile.verifications.financialListItemTitle') }}
      />
      <Stack.Screen
        name="PaymentCredentials"
        getComponent={() =>
          require('./payment-credentials/PaymentCredentialsWithAuthentication').PaymentCredentialsWithAuthentication
        }
        options={{ title: translate('profile.verifications.paymentCredentialsListItemTitle') }}
      />
      <Stack.Screen
        name="PaymentCredentialActions"
        getComponent={() =>
          require('./payment-credentials/PaymentCredentialActionsWithAuthentication')
            .PaymentCredentialActionsWithAuthentication
        }
        options={({ route }) => ({
          title: translate('profile.verifications.addPaymentCredentialActionsScreenTitle', {
            credentialType: getCredentialTypeName(route.params.type),
          }),
        })}
      />
      <Stack.Screen
        name="AddPaymentCredential"
        getComponent={() => require('./payment-credentials/AddPaymentCredentialScreen').AddPaymentCredentialScreen}
        options={({ route }) => ({
          title: translate('profile.verifications.addPaymentCredentialScreenTitle', {
            credentialType: getCredentialTypeName(route.params.type),
          }),
        })}
      />
      <Stack.Screen
        name="UploadPaymentCredentialDocuments"
        getComponent={() =>
          require('./payment-credentials/UploadPaymentCredentialDocumentsScreen').UploadPaymentCredentialDocumentsScreen
        }
        options={{ title: translate('profile.verifications.uploadPaymentCredentialDocumentsScreenTitle') }}
      />
      <Stack.Screen
        name="PaymentCredentialDetails"
        getComponent={() =>
          require('./payment-credentials/PaymentCredentialDetailsWithAuthentication')
            .PaymentCredentialDetailsWithAuthentication
        }
        options={{ title: translate('profile.verifications.paymentCredentialDetailsScreenTitle') }}
      />
      <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
        <Stack.Screen
          name="ArchivePaymentCredentialFormSheet"
          getComponent={() =>
            require('./payment-credentials/ArchivePaymentCredentialFormSheet').ArchivePaymentCredentialFormSheet
          }
        />
      </Stack.Group>
    </Stack.Group>
  )
}
