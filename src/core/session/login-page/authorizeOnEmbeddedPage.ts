import { CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync, getRandomBytes } from 'expo-crypto'
import { config } from '@/brands/config'
import { identityProvider } from '@/platform/identityProvider'
import type { Credentials, IdentityProvider } from '@/platform/identityProvider.types'
import { toQueryString } from '@/store/helpers'
import { openLoginPage } from './useEmbeddedLoginStore'

const toBase64Url = (base64: string) => base64.replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '')
const createSecret = () => toBase64Url(btoa(String.fromCharCode(...getRandomBytes(32))))

/**
 * Logs in on the provider's page inside the app. Returns nothing if the player closes the page, or the name of the
 * connection if the player chooses one that only works in the browser. A refusal throws the provider's message.
 */
export async function authorizeOnEmbeddedPage(
  screenHint: string,
  language: string,
  parameters: Record<string, string>,
  exchange: IdentityProvider['exchange'],
): Promise<Credentials | { connectionName: string } | undefined> {
  const state = createSecret()
  const verifier = createSecret()
  const challenge = await digestStringAsync(CryptoDigestAlgorithm.SHA256, verifier, { encoding: CryptoEncoding.BASE64 })
  const query = toQueryString({
    ...parameters,
    screen_hint: screenHint,
    ui_locales: language,
    response_type: 'code',
    client_id: config.AUTH0_CLIENT_ID_ANDROID,
    scope: config.AUTH0_SCOPE,
    redirect_uri: identityProvider.redirectUri,
    state,
    code_challenge: toBase64Url(challenge),
    code_challenge_method: 'S256',
  })

  const outcome = await openLoginPage(`https://${config.AUTH0_DOMAIN}/authorize?${query}`)
  if (!outcome || 'connectionName' in outcome) return outcome
  const answer = outcome.address.searchParams
  if (answer.get('state') !== state) throw new Error('The login page answered another request')
  const refusal = answer.get('error_description') ?? answer.get('error')
  if (refusal) throw new Error(refusal)
  const code = answer.get('code')
  if (!code) return undefined
  return exchange({ code, verifier }).catch(error => {
    // The player has given the right password, and without an error message would believe that the login has worked.
    throw new Error('CAUSE: Unknown', { cause: error })
  })
}
