import { applicationId } from 'expo-application'
import Auth0, { type Credentials, CredentialsManagerError } from 'react-native-auth0'
import { config } from './config'
import type { IdentityProvider } from './identityProvider.types'

const auth0 = new Auth0({
  domain: config.AUTH0_DOMAIN || 'localhost',
  clientId: config.AUTH0_CLIENT_ID_ANDROID || 'app',
})
const redirectUri = `${applicationId}.auth0://${config.AUTH0_DOMAIN}/android/${applicationId}/callback`

/** Failures after which the same credentials may still be good; every other one means that there is no login. */
const passing = ['NO_NETWORK', 'API_ERROR', 'UNKNOWN_ERROR', 'CREDENTIAL_MANAGER_ERROR']

/** Seconds that a token must still be good for, or it would end on its way and the back end would end the login. */
const MIN_TTL = 30

export const identityProvider: IdentityProvider = {
  redirectUri,
  async getCredentials({ scope, parameters, forceRefresh }) {
    try {
      return await auth0.credentialsManager.getCredentials(scope, MIN_TTL, parameters, forceRefresh)
    } catch (error) {
      if (error instanceof CredentialsManagerError && !passing.includes(error.type)) return undefined
      throw error
    }
  },
  authorize: ({ parameters, ...request }) => auth0.webAuth.authorize({ ...request, additionalParameters: parameters }),
  exchange: answer => auth0.auth.exchange({ ...answer, redirectUri }),
  // They came from this client, so they are complete.
  saveCredentials: credentials => auth0.credentialsManager.saveCredentials(credentials as Credentials),
  clearCredentials: () => auth0.credentialsManager.clearCredentials(),
}
