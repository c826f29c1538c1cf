import { ComingScreen } from '@/common/ComingScreen'
import type { ComingParams, StackProps } from '@/core/screens/AppStack'
import { FORM_SHEET_SCREEN_OPTIONS } from '@/core/screens/sheetOptions'

export type SettingsRoutes = {
  SettingsOverview: ComingParams
  Notifications: ComingParams
  ChangeTheme: ComingParams
  Password: ComingParams
  CloseAccount: ComingParams
  ServiceContracts: ComingParams
  ServiceContractsHistory: ComingParams
  CloseAccountInformation: ComingParams
  CloseAccountConfirmation: ComingParams
  SocialAccounts: ComingParams
  CurrentBankAccount: ComingParams
  AddMainBankAccount: ComingParams
  CurrentBankAccountConfirmationAlertFormSheet: ComingParams
}

export function SettingsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen name="SettingsOverview" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="Notifications" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="ChangeTheme" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="Password" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="CloseAccount" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="ServiceContracts" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="ServiceContractsHistory" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="CloseAccountInformation" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="CloseAccountConfirmation" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="SocialAccounts" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="CurrentBankAccount" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="AddMainBankAccount" component={ComingScreen} options={{ title: '' }} />
      <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
        <Stack.Screen name="CurrentBankAccountConfirmationAlertFormSheet" component={ComingScreen} />
      </Stack.Group>
    </Stack.Group>
  )
}
