import { ComingScreen } from '@/common/ComingScreen'
import type { ComingParams, StackProps } from '@/core/screens/AppStack'
import { FORM_SHEET_SCREEN_OPTIONS } from '@/core/screens/sheetOptions'

export type VerificationRoutes = {
  VerificationsOverview: ComingParams
  IdentityVerification: ComingParams
  UploadIdentityVerificationDocuments: ComingParams
  AddressVerification: ComingParams
  BankAccountSelection: ComingParams
  BankAccountVerification: ComingParams
  BankAccountVerificationWithBank: ComingParams
  AddBankAccountOptions: ComingParams
  AddBankAccount: ComingParams
  ArchiveBankAccount: ComingParams
  WalletSelection: ComingParams
  WalletVerification: ComingParams
  CheckinVerification: ComingParams
  VeridasVerification: ComingParams
  MicroblinkVerification: ComingParams
  FinancialVerification: ComingParams
  PaymentCredentials: ComingParams
  PaymentCredentialActions: ComingParams
  AddPaymentCredential: ComingParams
  UploadPaymentCredentialDocuments: ComingParams
  PaymentCredentialDetails: ComingParams
  ArchivePaymentCredentialFormSheet: ComingParams
}

export function VerificationNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen name="VerificationsOverview" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="IdentityVerification" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="UploadIdentityVerificationDocuments" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="AddressVerification" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="BankAccountSelection" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="BankAccountVerification" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="BankAccountVerificationWithBank" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="AddBankAccountOptions" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="AddBankAccount" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="ArchiveBankAccount" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="WalletSelection" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="WalletVerification" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="CheckinVerification" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="VeridasVerification" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="MicroblinkVerification" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="FinancialVerification" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="PaymentCredentials" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="PaymentCredentialActions" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="AddPaymentCredential" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="UploadPaymentCredentialDocuments" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="PaymentCredentialDetails" component={ComingScreen} options={{ title: '' }} />
      <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
        <Stack.Screen name="ArchivePaymentCredentialFormSheet" component={ComingScreen} />
      </Stack.Group>
    </Stack.Group>
  )
}
