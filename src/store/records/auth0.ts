import type { EIdentityProviderType } from '@/store/enums'

export type UnlinkSocialConnectionRequest = {
  identityProvider: EIdentityProviderType
  /** The provider's own id of the identity. */
  identityUserId: string
}

export type AddPasswordRequest = {
  password: string
  confirmPassword: string
}
