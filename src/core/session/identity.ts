import { create } from 'zustand'
import { deviceStore, readStored } from '@/core/base/AppStorage'
import { readTokenClaims } from '@/core/base/readTokenClaims'
import { config } from '@/platform/config'
import { identityProvider } from '@/platform/identityProvider'
import type { Credentials } from '@/platform/identityProvider.types'
import { getDeviceParameters } from './getDeviceParameters'
import { useAuthStore } from './useAuthStore'

/** What the identity provider tells of the player. */
export type IdentityUser = {
  sub: string
  name?: string
  nickname?: string
  email?: string
  phone_number?: string
  is_first_login?: boolean
  /** The connection of the last login: the database or a social account. */
  current_connection?: string
  identities?: { provider: string; connection: string; user_id: string }[]
}

/** The player's claims, and the last failure of a page in the system browser. */
export const useIdentityStore = create<{ user?: IdentityUser; error?: Error }>()(() => ({}))

/** Set from a logout to the next login, in case the provider's client could not forget the credentials or was just renewing them. */
const SIGNED_OUT = 'signed-out'

export function keepLogin(credentials: Credentials) {
  deviceStore.remove(SIGNED_OUT)
  useIdentityStore.setState({ user: readTokenClaims<IdentityUser>(credentials.idToken), error: undefined })
  return credentials
}

type CredentialsRequest = { forceRefresh?: boolean }
let pending: Promise<Credentials | undefined> | undefined

async function readCredentials(request: CredentialsRequest) {
  if (readStored(SIGNED_OUT)) {
    await identityProvider.clearCredentials().catch(() => {})
    return undefined
  }
  const credentials = await identityProvider.getCredentials({
    scope: config.AUTH0_SCOPE,
    parameters: getDeviceParameters(),
    ...request,
  })
  return credentials && !readStored(SIGNED_OUT) ? keepLogin(credentials) : undefined
}

export const identity = {
  /** The credentials of the login, if there is one. Throws without a connection. Callers share one renewal, since a refresh token used twice ends the login. */
  async getCredentials(request: CredentialsRequest = {}) {
    if (request.forceRefresh) await pending?.catch(() => {})
    pending ??= readCredentials(request).finally(() => {
      pending = undefined
    })
    return pending
  },
  /** What the player's requests carry; those of a visitor carry none. */
  getToken: async () =>
    useAuthStore.getState().auth.isLoggedIn ? (await identity.getCredentials())?.accessToken : undefined,
  async clearCredentials() {
    deviceStore.set(SIGNED_OUT, 'true')
    useIdentityStore.setState({ user: undefined, error: undefined })
    await identityProvider.clearCredentials()
  },
}
