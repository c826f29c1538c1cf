import { applicationId } from 'expo-application'
import Auth0, { CredentialsManagerError } from 'react-native-auth0'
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
  async authorize({ parameters, ...request }) {
    const credentials = await auth0.webAuth.authorize({ ...request, additionalParameters: parameters })
    await auth0.credentialsManager.saveCredentials(credentials)
    return credentials
  },
  async exchange(answer) {
    const credentials = await auth0.auth.exchange({ ...answer, redirectUri })
    await auth0.credentialsManager.saveCredentials(credentials)
    return credentials
  },
  clearCredentials: () => auth0.credentialsManager.clearCredentials(),
}
