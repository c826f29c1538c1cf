import { STATUS_PRECONDITION_FAILED } from '@/base/constants'
import { createLogger } from '@/base/createLogger'
import { EPreconditionType } from '@/base/enums'
import { config } from '@/brands/config'
import { identity } from '@/login/identity'
import { rememberLogin } from '@/login/loginEnd'
import { useAuthStore } from '@/login/useAuthStore'
import { device } from '@/platform/device'
import { getDeviceType, getPlatform } from '@/platform/getDeviceType'
import { exchange, parseAnswer } from './exchange'
import { isPreconditionError } from './helpers/isError'
import { authentication } from './operations/authentication'
import type { KeepAliveRequest } from './operations/authentication'

const logger = createLogger('🚀 API')

export const createKeepAliveRequest = (): KeepAliveRequest => ({
  deviceId: device.id,
  platformType: getPlatform(),
  deviceType: getDeviceType(),
  sid: null,
})

/** Opens the back end's session again. Never fails: whoever needs the session sees that it is missing. */
export async function sendKeepAlive() {
  const isSameLogin = rememberLogin()
  const token = await identity.getToken().catch(() => undefined)
  const headers = new Headers({ 'Content-Type': 'application/json', 'x-qv-deviceId': device.id })
  if (token) headers.set('Authorization', `Bearer ${token}`)
  try {
    const answer = await exchange(`${config.API_BASE_URL}/portalapi${authentication.KeepAlive.path}`, {
      method: 'POST',
      headers,
      credentials: 'include',
      body: JSON.stringify(createKeepAliveRequest()),
    })
    if (answer.isSuccess) return
    // A late answer must not end the login that came after.
    if (!isSameLogin()) return
    const body = parseAnswer(answer)
    const isLimitReached = isPreconditionError(body) && body.message === EPreconditionType.LoginSessionLimitReached
    if (answer.status === STATUS_PRECONDITION_FAILED && isLimitReached)
      useAuthStore.getState().setPrecondition(body.message)
    else logger.error(`Keepalive failed with status: ${answer.status}`)
  } catch (error) {
    logger.error('Unexpected error during keepalive', error)
  }
}
