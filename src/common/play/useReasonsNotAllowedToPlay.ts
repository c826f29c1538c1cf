import type { NavigationContextKind } from '@/base/NavigationContextKind'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { useAuthStore } from '@/login/useAuthStore'
import { useGetReasonsNotAllowedToPlayLabel } from './useGetReasonsNotAllowedToPlayLabel'

/** Whether the player may play, and if not, why. */
export function useReasonsNotAllowedToPlay(context: NavigationContextKind = 'casino') {
  const enabled = useAuthStore(state => state.auth.isLoggedIn)
  const startup = useAuthenticatedStartup({ enabled })
  const getLabel = useGetReasonsNotAllowedToPlayLabel()
  const { isAllowedToPlay, reasonsNotAllowedToPlay } =
    (context === 'sport' ? startup?.allowedSports : startup?.allowedGames) ?? {}

  return { reason: getLabel(reasonsNotAllowedToPlay), reasonsNotAllowedToPlay, isAllowedToPlay }
}
