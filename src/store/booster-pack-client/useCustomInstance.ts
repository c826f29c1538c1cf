import { useQueryClient } from '@tanstack/react-query'
import { useAppLanguage } from '@/core/base/useAppLanguage'
import { useAuthStore } from '@/core/session/useAuthStore'
import { config } from '@/platform/config'
import type { RequestFunction } from '@/store/call'
import { parseAnswer } from '@/store/exchange'
import { toHeaderList } from '@/store/headers'
import { boosterPacks } from '@/store/operations/booster-packs'
import type { BoosterPackToken } from '@/store/records/booster-packs'

/**
 * The request function of the booster-pack service. It knows the player by a token that the main back end issues and
 * that the screens keep in the query cache; its refusals say nothing about the player's login.
 */
export function useCustomInstance(): RequestFunction {
  const { appLanguage } = useAppLanguage()
  const queryClient = useQueryClient()

  return async (path, { method = 'GET', headers, body, signal }) => {
    if (useAuthStore.getState().auth.precondition === 'Maintenance') {
      throw `Cancelled because of maintenance: ${method} ${path}`
    }
    const token = queryClient.getQueryData<BoosterPackToken>([boosterPacks.GetBoosterPackToken.path])?.token
    if (!token) throw `Cancelled because the booster pack token is missing in the query cache: ${token}`

    const allHeaders = new Headers({
      'content-type': 'application/json',
      'x-authentication-token': token,
      'x-qv-language': appLanguage,
    })
    for (const [name, value] of toHeaderList(headers)) allHeaders.set(name, value)

    const response = await fetch(config.API_BASE_URL_BOOSTERPACK + path, { method, headers: allHeaders, body, signal })
    const answer = parseAnswer({
      status: response.status,
      isSuccess: response.ok,
      isJson: !!response.headers.get('content-type')?.startsWith('application/json'),
      text: await response.text(),
    })
    if (!response.ok) throw answer
    return answer
  }
}
