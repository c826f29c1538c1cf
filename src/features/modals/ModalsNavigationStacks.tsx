import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { StackProps } from '@/core/screens/AppStack'
import { MODAL_SCREEN_OPTIONS } from '@/core/screens/screenOptions'
import { MaintenanceModal } from './MaintenanceModal'
import { NoInternetConnectionModal } from './NoInternetConnectionModal'
import { TooManyRequestsModal } from './TooManyRequestsModal'

export type ModalsRoutes = {
  BankAccountVerificationWithBankStatus: undefined | { languageCode?: string; code?: string; error?: string }
  NeedsConsent: undefined
  NotAllowedToPlay: undefined
  AccountClosed: undefined
  AccountInactive: undefined
  IPBlocked: undefined
  LinkClashingUser: { jwt: string }
  GeoBlocked: undefined
  Maintenance: undefined
  NoInternetConnection: undefined
  TooManyRequests: undefined
}

const withoutGesture: NativeStackNavigationOptions = { gestureEnabled: false }

/** What may concern anyone. Modals about the connection come with the first screen: once it fails, nothing can be fetched. */
export function AnonymousModalsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group screenOptions={MODAL_SCREEN_OPTIONS}>
      <Stack.Screen name="GeoBlocked" getComponent={() => require('./GeoBlockedModal').GeoBlockedModal} />
      <Stack.Screen name="Maintenance" getComponent={() => MaintenanceModal} options={withoutGesture} />
      <Stack.Screen
        name="NoInternetConnection"
        getComponent={() => NoInternetConnectionModal}
        options={withoutGesture}
      />
      <Stack.Screen name="TooManyRequests" getComponent={() => TooManyRequestsModal} options={withoutGesture} />
    </Stack.Group>
  )
}

/** These exist only during a login. */
export function AuthenticatedModalsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group screenOptions={MODAL_SCREEN_OPTIONS}>
      <Stack.Screen
        name="NeedsConsent"
        getComponent={() => require('./NeedsConsentModal').NeedsConsentModal}
        options={withoutGesture}
      />
      <Stack.Screen
        name="BankAccountVerificationWithBankStatus"
        getComponent={() =>
          require('../verification/bank-accounts/BankAccountVerificationWithBankStatusModal')
            .BankAccountVerificationWithBankStatusModal
        }
      />
      <Stack.Screen
        name="NotAllowedToPlay"
        getComponent={() => require('./NotAllowedToPlayModal').NotAllowedToPlayModal}
      />
    </Stack.Group>
  )
}

/** These say why a login ended or failed, and go away with the next one. */
export function UnauthenticatedModalsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group screenOptions={MODAL_SCREEN_OPTIONS}>
      <Stack.Screen name="AccountClosed" getComponent={() => require('./AccountStateModal').AccountClosedModal} />
      <Stack.Screen name="AccountInactive" getComponent={() => require('./AccountStateModal').AccountInactiveModal} />
      <Stack.Screen name="IPBlocked" getComponent={() => require('./AccountStateModal').IPBlockedModal} />
      <Stack.Screen
        name="LinkClashingUser"
        getComponent={() => require('./LinkClashingUserModal').LinkClashingUserModal}
        options={withoutGesture}
      />
    </Stack.Group>
  )
}
