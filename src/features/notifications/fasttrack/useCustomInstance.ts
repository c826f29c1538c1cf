import { type QueryClient, useQueryClient } from '@tanstack/react-query'
import { config } from '@/brands/config'
import { viaOrigin } from '@/platform/outside'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import { getPlainPath, type RequestFunction } from '@/store/call'
import { exchange, parseAnswer, toRejection } from '@/store/exchange'
import { createHeaders } from '@/store/headers'
import type { AuthenticatedStartup } from '@/store/operations/authentication'
import { refuseInMaintenance } from '@/store/refuseInMaintenance'
import { getFusionUrl } from './getFusionUrl'
import { fasttrack, fasttrackConfig } from './operations'
import type { FasttrackConfig, FasttrackLoginResponse } from './records'

type Options = Parameters<RequestFunction>[1]

/** Refusals of the service say nothing about the player's login. */
async function send(
  root: string,
  path: string,
  { method = 'GET', headers, body, signal }: Options,
  own: Record<string, string> = {},
) {
  const answer = await exchange(viaOrigin(root + path), { method, headers: createHeaders(own, headers), body, signal })
  const result = parseAnswer(answer)
  if (!answer.isSuccess) throw toRejection(answer, result)
  return result
}

/** Sends requests to the service that knows the addresses of the other services. */
const sendToConfiguration: RequestFunction = async (path, options) => {
  refuseInMaintenance(options.method ?? 'GET', path)
  return send(config.FASTTRACK_CONFIG_URL, path, options)
}
export const useConfigurationInstance = () => sendToConfiguration

/** The player's session logs in to the service, which then knows the player by a token of its own. */
function getToken(client: QueryClient, path: string) {
  const loginPath = fasttrack.AuthenticateFastTrack.path
  if (path === loginPath) return client.getQueryData<AuthenticatedStartup>(getGetAuthenticatedStartupQueryKey())?.sid
  return client.getQueryData<FasttrackLoginResponse>([loginPath])?.Data?.Authentication?.AuthToken
}

/** The request function of the marketing department's service. */
export function useCustomInstance(): RequestFunction {
  const client = useQueryClient()

  return async (path, options) => {
    refuseInMaintenance(options.method ?? 'GET', path)
    const configPath = getPlainPath(fasttrackConfig.GetFastTrackConfig, { path: [config.FASTTRACK_BRAND_NAME] })
    const root = getFusionUrl(client.getQueryData<FasttrackConfig>([configPath])?.fusionUrl)
    const authtoken = getToken(client, path)
    if (!root || !authtoken) throw 'Cancelled because required data is missing in the query cache'
    return send(root, path, options, { authtoken, source: config.TENANT_NAME })
  }
}
