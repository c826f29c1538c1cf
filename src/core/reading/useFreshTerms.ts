import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useRef } from 'react'
import { wait } from '@/base/time/wait'
import { waitAtMost } from '@/base/time/waitAtMost'
import { showPlayerToast } from '@/core/session/showPlayerToast'
import { translate } from '@/i18n/useTranslation'
import { type Refresh, useRefreshInFront } from './useRefreshInFront'

/** The player has pressed and waits, on a slow line six seconds for one answer. */
const PATIENCE_MS = 8000
/** By then the screen has drawn an answer. */
const DRAWING_MS = 50

/**
 * For a form or question that takes money, coins or a promotion. `terms` is what the player agrees to, as it stands on
 * screen, and is kept fresh. Ask the function that this returns right before sending: it reads once more, and if the terms
 * have changed it tells the player and says no.
 */
export function useFreshTerms(terms: unknown, refresh: Refresh, moments?: readonly number[]) {
  useRefreshInFront(refresh, moments)
  return useTermsAsShown(terms, refresh)
}

/** The same for a part of a screen that is kept fresh as a whole. */
export function useTermsAsShown(terms: unknown, refresh: Refresh) {
  const client = useQueryClient()
  const agreed = JSON.stringify(terms)
  const shown = useRef(agreed)
  useEffect(() => {
    shown.current = agreed
  }, [agreed])

  return async function areTermsAsShown() {
    await waitAtMost(PATIENCE_MS, Promise.resolve(refresh(client)))
    await wait(DRAWING_MS)
    if (shown.current === agreed) return true
    showPlayerToast({ id: 'TermsToast', description: translate('common.termsChangedMessage'), type: 'info' })
    return false
  }
}
