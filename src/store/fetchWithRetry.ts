import { STATUS_UNAUTHORIZED } from '@/base/constants'
import { EUnauthorizedReason } from '@/base/enums'
import { exchange, parseAnswer } from './exchange'
import { isError } from './helpers/isError'
import { sendKeepAlive } from './sendKeepAlive'

/** Sends a request; when only the back end's own session was lost, opens that again and repeats the request once. */
export async function fetchWithRetry(address: string, request: RequestInit, getHeaders: () => Promise<Headers>) {
  const answer = await exchange(address, request, getHeaders)
  if (answer.status !== STATUS_UNAUTHORIZED) return answer
  const body = parseAnswer(answer)
  if (!isError(body) || body.message !== EUnauthorizedReason.SessionNotFound) return answer
  await sendKeepAlive()
  return exchange(address, request, getHeaders)
}
