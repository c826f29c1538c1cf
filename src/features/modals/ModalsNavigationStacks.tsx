import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { AppStack } from '@/core/screens/AppStack'

type Props = { RootStack: AppStack }

/** Each modal draws its own way out, where it has one. */
export const MODAL_SCREEN_OPTIONS: Readonly<NativeStackNavigationOptions> = {
  presentation: 'modal',
  orientation: 'portrait',
  headerShown: false,
}
const withoutGesture: NativeStackNavigationOptions = { gestureEnabled: false }

/** What may concern anyone. */
export function AnonymousModalsNavigationStack({ RootStack }: Props) {
  'use no memo'
  return (
    <RootStack.Group key="anonymousModals" screenOptions={MODAL_SCREEN_OPTIONS}>
      <RootStack.Screen name="GeoBlocked" getComponent={() => require('./GeoBlockedModal').GeoBlockedModal} />
      <RootStack.Screen
        name="Maintenance"
        getComponent={() => require('./MaintenanceModal').MaintenanceModal}
        options={withoutGesture}
      />
      <RootStack.Screen
        name="NoInternetConnection"
        getComponent={() => require('./NoInternetConnectionModal').NoInternetConnectionModal}
        options={withoutGesture}
      />
      <RootStack.Screen
        name="TooManyRequests"
        getComponent={() => require('./TooManyRequestsModal').TooManyRequestsModal}
        options={withoutGesture}
      />
    </RootStack.Group>
  )
}

/** These exist only during a login. */
export function AuthenticatedModalsNavigationStack({ RootStack }: Props) {
  'use no memo'
  return (
    <RootStack.Group key="authenticatedModals" screenOptions={MODAL_SCREEN_OPTIONS}>
      <RootStack.Screen
        name="NeedsConsent"
        getComponent={() => require('./NeedsConsentModal').NeedsConsentModal}
        options={withoutGesture}
      />
    </RootStack.Group>
  )
}

/** These say why a login ended or failed, and go away with the next one. */
export function UnauthenticatedModalsNavigationStack({ RootStack }: Props) {
  'use no memo'
  return (
    <RootStack.Group key="unauthenticatedModals" screenOptions={MODAL_SCREEN_OPTIONS}>
      <RootStack.Screen name="AccountClosed" getComponent={() => require('./AccountStateModal').AccountClosedModal} />
      <RootStack.Screen
        name="AccountInactive"
        getComponent={() => require('./AccountStateModal').AccountInactiveModal}
      />
      <RootStack.Screen name="IPBlocked" getComponent={() => require('./AccountStateModal').IPBlockedModal} />
      <RootStack.Screen
        name="LinkClashingUser"
        getComponent={() => require('./LinkClashingUserModal').LinkClashingUserModal}
        options={withoutGesture}
      />
    </RootStack.Group>
  )
}
