import { create } from 'zustand'
import { deviceStore, readStored } from '@/core/base/AppStorage'
import { readTokenClaims } from '@/core/base/readTokenClaims'
import { config } from '@/platform/config'
import { identityProvider } from '@/platform/identityProvider'
import type { Credentials } from '@/platform/identityProvider.types'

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

/** Set while the player is logged out, in case the provider's client could not forget the credentials. */
const SIGNED_OUT = 'signed-out'

export function keepLogin(credentials: Credentials) {
  deviceStore.remove(SIGNED_OUT)
  useIdentityStore.setState({ user: readTokenClaims<IdentityUser>(credentials.idToken), error: undefined })
  return credentials
}

type CredentialsRequest = Omit<Parameters<typeof identityProvider.getCredentials>[0], 'scope'>
let pending: Promise<Credentials | undefined> | undefined

async function readCredentials(request: CredentialsRequest) {
  if (readStored(SIGNED_OUT)) {
    await identityProvider.clearCredentials()
    return undefined
  }
  const credentials = await identityProvider.getCredentials({ scope: config.AUTH0_SCOPE, ...request })
  // The player may have logged out while the provider was renewing.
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
  getToken: async () => (await identity.getCredentials())?.accessToken,
  async clearCredentials() {
    deviceStore.set(SIGNED_OUT, 'true')
    useIdentityStore.setState({ user: undefined, error: undefined })
    await identityProvider.clearCredentials()
  },
}
