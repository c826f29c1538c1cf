import type { EIdentityProviderType } from '@/base/enums'
import { read, write } from '@/store/operation'

export type UnlinkSocialConnectionRequest = {
  identityProvider: EIdentityProviderType
  /** The provider's own id of the identity. */
  identityUserId: string
}

export type AddPasswordRequest = {
  password: string
  confirmPassword: string
}

export const auth0 = {
  PortalLogin: write('POST', '/auth0/login').body<object>().answer<unknown>(),
  GetInternalUserByEmail: write('POST', '/auth0/DGOJ/migration/legacy').body<object>().answer<unknown>(),
  GetInternalUserByLegacyId: read('/auth0/DGOJ/migration/legacy/{legacyId}').answer<unknown>(),
  UpdateLegacyUserMigrationData: write('PATCH', '/auth0/DGOJ/migration/legacy/{legacyId}').answer<unknown>(),
  LinkUserToSocialProvider: write('POST', '/auth0/user/link/social').body<object>().answer<unknown>(),
  LinkUserToSocialProviderV2: write('POST', '/auth0/user/link/social/v2').body<object>().answer<unknown>(),
  UnlinkSocialConnection: write('POST', '/auth0/user/unlink/social').body<UnlinkSocialConnectionRequest>(),
  LinkUserToClashedSocialProvider: write('POST', '/auth0/user/link/social/clash').body<object>().answer<unknown>(),
  AddPasswordToSocialConnection: write('POST', '/auth0/user/add-password').body<AddPasswordRequest>(),
  LinkUser: write('PUT', '/auth0/user/{userId}/link').body<object>().answer<unknown>(),
  SyncEmailVerified: write('PATCH', '/auth0/user/email/verify').body<object>().answer<unknown>(),
  ChangeAuth0Address: write('PUT', '/auth0/user/address').body<object>().answer<unknown>(),
  ChangeAuth0ProfilePicture: write('PUT', '/auth0/user/profile-picture').body<object>().answer<unknown>(),
  CheckClashingUserExists: write('POST', '/auth0/user/check-clash').body<object>().answer<unknown>(),
  CheckPortalLink: read('/auth0/user/{id}/link/check').answer<unknown>(),
  CheckPortalLinkV2: read('/auth0/user/link/check').query<Record<string, never>>().answer<unknown>(),
  GetRegistrationData: read('/auth0/user/registration').query<Record<string, never>>().answer<unknown>(),
}
