import { EVerificationType } from '@/base/enums'
import type { UserProfile } from '@/store/operations/account'
import type { AuthenticatedStartup } from '@/store/operations/authentication'
import type { ConfigurationFeatures } from '@/store/operations/configuration'

type Profile = Pick<UserProfile, 'emailIsVerified'> | undefined
type Startup = Pick<AuthenticatedStartup, 'verificationAttentionRequired'> | undefined

const ATTENTION = '!'

/** On the button of the menu: anything at all that waits for the player. */
export const getMenuAttention = (profile: Profile, startup: Startup) =>
  profile?.emailIsVerified === false || startup?.verificationAttentionRequired?.length ? ATTENTION : undefined

/** The badge of one entry in the menu. It shows only problems that the player can solve behind that entry. */
export const getPersonalInfoAttention = (profile: Profile, features: ConfigurationFeatures | undefined) =>
  features?.emailVerificationEnabled && profile?.emailIsVerified === false ? ATTENTION : undefined

const verifications: EVerificationType[] = [
  EVerificationType.Identity,
  EVerificationType.Address,
  EVerificationType.BankAccount,
  EVerificationType.Wallet,
  EVerificationType.Financial,
]

export const getVerificationsAttention = (startup: Startup) =>
  startup?.verificationAttentionRequired?.some(type => verifications.includes(type)) ? ATTENTION : undefined
