import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { createScreens } from '@/core/screens/createScreens'
import { MODAL_SCREEN_OPTIONS } from '@/core/screens/screenOptions'
import { BankAccountVerificationWithBankStatusModal } from '../verification/bank-accounts/BankAccountVerificationWithBankStatusModal'
import { AccountClosedModal, AccountInactiveModal, IPBlockedModal } from './AccountStateModal'
import { GeoBlockedModal } from './GeoBlockedModal'
import { LinkClashingUserModal } from './LinkClashingUserModal'
import { MaintenanceModal } from './MaintenanceModal'
import { NeedsConsentModal } from './NeedsConsentModal'
import { NoInternetConnectionModal } from './NoInternetConnectionModal'
import { NotAllowedToPlayModal } from './NotAllowedToPlayModal'
import { TooManyRequestsModal } from './TooManyRequestsModal'

export type AnonymousModalsRoutes = {
  GeoBlocked: undefined
  Maintenance: undefined
  NoInternetConnection: undefined
  TooManyRequests: undefined
}

export type AuthenticatedModalsRoutes = {
  NeedsConsent: undefined
  BankAccountVerificationWithBankStatus: undefined | { languageCode?: string; code?: string; error?: string }
  NotAllowedToPlay: undefined
}

export type UnauthenticatedModalsRoutes = {
  AccountClosed: undefined
  AccountInactive: undefined
  IPBlocked: undefined
  LinkClashingUser: { jwt: string }
}

const withoutGesture: NativeStackNavigationOptions = { gestureEnabled: false }

/** What may concern anyone. Modals about the connection come with the first screen: once it fails, nothing can be fetched. */
export const AnonymousModalsNavigationStack = createScreens<AnonymousModalsRoutes>(
  {
    GeoBlocked: { screen: () => GeoBlockedModal },
    Maintenance: { screen: () => MaintenanceModal, options: withoutGesture },
    NoInternetConnection: { screen: () => NoInternetConnectionModal, options: withoutGesture },
    TooManyRequests: { screen: () => TooManyRequestsModal, options: withoutGesture },
  },
  MODAL_SCREEN_OPTIONS,
)

/** These exist only during a login. */
export const AuthenticatedModalsNavigationStack = createScreens<AuthenticatedModalsRoutes>(
  {
    NeedsConsent: { screen: () => NeedsConsentModal, options: withoutGesture },
    BankAccountVerificationWithBankStatus: {
      screen: () => BankAccountVerificationWithBankStatusModal,
      path: 'verifications/bankaccounts',
    },
    NotAllowedToPlay: { screen: () => NotAllowedToPlayModal },
  },
  MODAL_SCREEN_OPTIONS,
)

/** These say why a login ended or failed, and go away with the next one. */
export const UnauthenticatedModalsNavigationStack = createScreens<UnauthenticatedModalsRoutes>(
  {
    AccountClosed: { screen: () => AccountClosedModal },
    AccountInactive: { screen: () => AccountInactiveModal },
    IPBlocked: { screen: () => IPBlockedModal },
    LinkClashingUser: { screen: () => LinkClashingUserModal, options: withoutGesture },
  },
  MODAL_SCREEN_OPTIONS,
)
