import { create } from 'zustand'
import { readTokenClaims } from '@/base/readTokenClaims'
import { deviceStore, readStored } from '@/base/storage/AppStorage'
import { config } from '@/brands/config'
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

/** Set while a player leaves. Android may end the app before the back end has answered. */
const LEAVING = 'leaving'
if (deviceStore.contains(LEAVING)) {
  deviceStore.set(SIGNED_OUT, 'true')
  deviceStore.remove(LEAVING)
}

type CredentialsRequest = { forceRefresh?: boolean }

/** Counts logins and logouts: what began before the last one belongs to somebody else. */
let loginChanges = 0
/**
 * The read of credentials that is under way. The provider's client can't stop it, and stores its result on the device
 * even if the login has changed meanwhile.
 */
let reading: Promise<Credentials | undefined> | undefined
/**
 * The credentials of a login that came during such a read. They are used from here, and stored again after the read,
 * which may have overwritten them.
 */
let newCredentials: Credentials | undefined

/** The claims that were read last. */
let claims: { idToken: string; user?: IdentityUser } | undefined

function keep(credentials: Credentials) {
  const { idToken } = credentials
  deviceStore.remove(SIGNED_OUT)
  // Each request comes here. A new record of the same claims would draw anew all that can open a login.
  if (claims?.idToken !== idToken) claims = { idToken, user: readTokenClaims<IdentityUser>(idToken) }
  useIdentityStore.setState({ user: claims.user, error: undefined })
  return credentials
}

async function readCredentials(request: CredentialsRequest) {
  const changesBefore = loginChanges
  if (readStored(SIGNED_OUT)) {
    await identityProvider.clearCredentials().catch(() => {})
    return undefined
  }
  const credentials = await identityProvider.getCredentials({
    scope: config.AUTH0_SCOPE,
    parameters: getDeviceParameters(),
    ...request,
  })
  return credentials && loginChanges === changesBefore ? keep(credentials) : undefined
}

async function endReading() {
  if (newCredentials) await identityProvider.saveCredentials(newCredentials).catch(() => {})
  newCredentials = undefined
  reading = undefined
}

export const identity = {
  /** The credentials of the login, if there is one. Throws without a connection. Callers share one renewal, since a refresh token used twice ends the login. */
  async getCredentials(request: CredentialsRequest = {}) {
    if (request.forceRefresh) await reading?.catch(() => {})
    if (newCredentials) return newCredentials
    reading ??= readCredentials(request).finally(endReading)
    return reading
  },
  /** What the player's requests carry; those of a visitor carry none. */
  async getToken() {
    if (!useAuthStore.getState().auth.isLoggedIn) return undefined
    const changesBefore = loginChanges
    const credentials = await identity.getCredentials()
    // Neither the next player nor a visitor may send it.
    if (loginChanges !== changesBefore) throw new Error('The login of this request has ended')
    return credentials?.accessToken
  },
  /** Replaces the current login, even while its credentials are being renewed. */
  async logIn(credentials: Credentials) {
    loginChanges++
    newCredentials = reading && credentials
    try {
      await identityProvider.saveCredentials(credentials)
    } catch (error) {
      newCredentials = undefined
      // A device without room can't keep them. Without a cause the player would read nothing of it.
      throw new Error('CAUSE: Unknown', { cause: error })
    }
    keep(credentials)
  },
  /** The login goes on until the credentials are cleared, but not beyond the end of the app. */
  startLeaving: () => deviceStore.set(LEAVING, 'true'),
  async clearCredentials() {
    loginChanges++
    newCredentials = undefined
    deviceStore.set(SIGNED_OUT, 'true')
    deviceStore.remove(LEAVING)
    useIdentityStore.setState({ user: undefined, error: undefined })
    await identityProvider.clearCredentials()
  },
}
