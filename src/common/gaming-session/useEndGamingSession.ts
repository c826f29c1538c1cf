import { useEffect, useEffectEvent, useRef } from 'react'
import { useNow } from '@/core/base/time/useNow'
import { navigationRef } from '@/core/links/navigationRef'
import { askForTurn } from '@/core/prompts/usePrompt'
import { holdLogin } from '@/core/session/login'
import { showPlayerToast } from '@/core/session/showPlayerToast'
import { useAuthStore } from '@/core/session/useAuthStore'
import { getRefusalText } from '@/i18n/getRefusalText'
import { useTerminateGamingSessionHook } from '@/store/api/gaming-sessions'
import { getReason } from '@/store/helpers/getReason'
import { hasNone } from '@/store/helpers/nothing'
import { endExpiredSession } from './endExpiredSession'
import { GAMING_SESSION_REFUSAL, getSessionEndMs, isSessionOver } from './gamingSession'
import { useGamingSession } from './useGamingSession'

/** How often to look whether a session whose time is over still runs. */
const RETRY_MS = 1000

function showFailure(error: unknown) {
  const reason = getReason(error)
  // Somebody else was faster, or the login has ended meanwhile.
  if (reason === 'NoActiveGamingSession' || !useAuthStore.getState().auth.isLoggedIn) return
  const description = getRefusalText(reason, GAMING_SESSION_REFUSAL)
  showPlayerToast({ description, type: 'error', id: 'GamingSessionToast' })
}

/**
 * Ends the gaming session when its time is over, wherever the player is, and then shows how it went. The player's block on
 * new sessions counts from that end.
 */
export function useEndGamingSession() {
  const { data, refetch } = useGamingSession()
  const overview = data?.dgojGamingSessionOverview
  const active = overview?.active
  const now = useNow(undefined, time => Math.max(getSessionEndMs(active), time + RETRY_MS))
  const isOver = isSessionOver(active, now)
  const terminate = useTerminateGamingSessionHook()

  const end = useEffectEvent(() => {
    if (!active) return
    void endExpiredSession(active, {
      readActive: async () => (await refetch({ throwOnError: true })).data?.dgojGamingSessionOverview?.active,
      terminate,
      onFailure: showFailure,
    })
  })
  useEffect(() => end(), [now])

  const wasOver = useRef(false)
  const follow = useEffectEvent(() => {
    if (wasOver.current && hasNone(overview, 'active')) {
      // It waits while something is being paid, and by then somebody else may be here.
      const isSameLogin = holdLogin()
      askForTurn('gamingSession', () => isSameLogin() && navigationRef.navigate('GamingSessionSummaryFormSheet'))
    }
    wasOver.current = isOver
  })
  useEffect(() => follow(), [isOver])
}
