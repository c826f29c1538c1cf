import { useQueryClient } from '@tanstack/react-query'
import { config } from '@/brands/config'
import { useAppLanguageStore } from '@/i18n/language/useAppLanguageStore'
import type { RequestFunction } from '@/store/call'
import { exchange, parseAnswer, toRejection } from '@/store/exchange'
import { createHeaders } from '@/store/headers'
import { boosterPacks } from '@/store/operations/booster-packs'
import type { BoosterPackToken } from '@/store/operations/booster-packs'
import { refuseInMaintenance } from '@/store/refuseInMaintenance'

/**
 * The request function of the booster-pack service. It knows the player by a token that the main back end issues and
 * that the screens keep in the query cache; its refusals say nothing about the player's login.
 */
export function useCustomInstance(): RequestFunction {
  const queryClient = useQueryClient()

  return async (path, { method = 'GET', headers, body, signal }) => {
    refuseInMaintenance(method, path)
    const token = queryClient.getQueryData<BoosterPackToken>([boosterPacks.GetBoosterPackToken.path])?.token
    if (!token) throw `Cancelled because the booster pack token is missing in the query cache: ${token}`

    const fixed = {
      'content-type': 'application/json',
      'x-authentication-token': token,
      'x-qv-language': useAppLanguageStore.getState().appLanguage,
    }
    const answer = await exchange(config.API_BASE_URL_BOOSTERPACK + path, {
      method,
      headers: createHeaders(fixed, headers),
      body,
      signal,
    })
    const result = parseAnswer(answer)
    if (!answer.isSuccess) throw toRejection(answer, result)
    return result
  }
}
