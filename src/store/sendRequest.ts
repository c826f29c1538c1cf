import {
  STATUS_PRECONDITION_FAILED,
  STATUS_TOO_MANY_REQUESTS,
  STATUS_UNAUTHORIZED,
  STATUS_USER_DEFINED_RESOURCE_ERROR,
} from '@/base/constants'
import { version } from '@/base/version'
import { config } from '@/brands/config'
import { useAppLanguageStore } from '@/i18n/language/useAppLanguageStore'
import { identity } from '@/login/identity'
import { rememberLogin } from '@/login/loginEnd'
import { useAuthStore } from '@/login/useAuthStore'
import { device } from '@/platform/device'
import { getAppearance } from '@/theme/appearance'
import type { RequestFunction } from './call'
import { endSession } from './endSession'
import { parseAnswer, toRejection } from './exchange'
import { fetchWithRetry } from './fetchWithRetry'
import { createHeaders } from './headers'
import { isPreconditionError } from './helpers/isError'
import { reportMaintenance } from './maintenance'
import { NotSentError } from './outage'
import { refuseInMaintenance } from './refuseInMaintenance'

type Options = Parameters<RequestFunction>[1]

/**
 * How many conditions of the whole app have ended. An answer to an earlier request must not bring one back: the question for
 * consent would open again with nothing to agree to.
 */
let endedConditions = 0
useAuthStore.subscribe(({ auth }, before) => {
  if (before.auth.precondition && !auth.precondition) endedConditions++
})

/** Resolves with the parsed answer, or rejects with it. Conditions that concern the whole app go to the login store. */
export async function sendRequest(
  path: string,
  { method = 'GET', headers, body, signal, isForeign }: Options,
  approvedVersions: string[] = [],
): Promise<any> {
  refuseInMaintenance(method, path)
  const { isLoggedIn } = useAuthStore.getState().auth
  const endedBefore = endedConditions
  const isSameLogin = rememberLogin()
  let token: string | undefined
  let sentHeaders: Headers | undefined

  async function getHeaders() {
    // What one player has asked for never goes out in the name of the next.
    if (sentHeaders && !isSameLogin()) return sentHeaders
    // Without a connection this throws, and the login stays: only a refused renewal sends a request without a token.
    token = await identity.getToken().catch(error => {
      throw new NotSentError(String(error))
    })
    const isVersionKnown = config.BUILD_MODE !== 'release' || approvedVersions.includes(version)
    const fixed = {
      Accept: 'application/json',
      'x-qv-deviceId': device.id,
      'x-qv-language': useAppLanguageStore.getState().appLanguage,
      'x-qv-darktheme': String(getAppearance() === 'dark'),
      'User-Agent': device.userAgent,
      ...(!isVersionKnown && config.GEOLOCATION_SECRET && { 'Geolocation-Secret': config.GEOLOCATION_SECRET }),
      ...(token && { Authorization: `Bearer ${token}` }),
    }
    return (sentHeaders = createHeaders(fixed, headers))
  }

  const address = `${config.API_BASE_URL}/portalapi${path}`
  const answer = await fetchWithRetry(address, { method, body, signal, credentials: 'include' }, getHeaders)
  const result = parseAnswer(answer, isForeign)
  if (answer.isSuccess) return result
  // A visitor's refusal, or a late one of an older token, must not end the login that came after it.
  const isLate = async () => token !== (await identity.getToken().catch(() => null))
  if (answer.status === STATUS_UNAUTHORIZED && (token || isLoggedIn) && !(await isLate())) endSession()
  // The same holds for what only concerns the player, such as a closed account.
  const isOutdated =
    endedConditions !== endedBefore || (answer.status === STATUS_PRECONDITION_FAILED && (await isLate()))
  if (!isOutdated) reportCondition(answer.status, result)
  throw toRejection(answer, result)
}

function reportCondition(status: number, body: unknown) {
  const { setPrecondition } = useAuthStore.getState()
  if (status === STATUS_PRECONDITION_FAILED && isPreconditionError(body)) setPrecondition(body.message)
  if (status === STATUS_TOO_MANY_REQUESTS) setPrecondition('TooManyRequests')
  if (status === STATUS_USER_DEFINED_RESOURCE_ERROR) void reportMaintenance()
}
