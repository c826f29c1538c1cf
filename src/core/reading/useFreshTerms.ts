import { useIsFocused } from '@react-navigation/native'
import { focusManager, type InvalidateOptions, type QueryClient, useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useRef } from 'react'
import { wait } from '@/core/base/time/wait'
import { waitAtMost } from '@/core/base/time/waitAtMost'
import { showPlayerToast } from '@/core/session/showPlayerToast'
import { translate } from '@/i18n/useTranslation'
import { useRefreshAtEnd } from './useRefreshAtEnd'

const EVERY_MS = 60_000
/** The player has pressed and waits, on a slow line six seconds for one answer. */
const PATIENCE_MS = 8000
/** By then the screen has drawn an answer. */
const DRAWING_MS = 50

/**
 * For a form or question that takes money, coins or a promotion. While it is in front, what it relies on is read anew
 * each minute and at these moments, in milliseconds, when something begins or ends. `terms` is what the player agrees to,
 * as it stands on screen. Ask the function that this returns right before sending: it reads once more, and if the terms
 * have changed it tells the player and says no.
 */
export function useFreshTerms(
  terms: unknown,
  refresh: (client: QueryClient, options?: InvalidateOptions) => unknown,
  moments: readonly number[] = [],
) {
  const client = useQueryClient()
  const isFocused = useIsFocused()
  const agreed = JSON.stringify(terms)
  const shown = useRef(agreed)
  useEffect(() => {
    shown.current = agreed
  }, [agreed])

  // On a slow line an answer may still be on its way.
  const renew = useEffectEvent(() => void (focusManager.isFocused() && refresh(client, { cancelRefetch: false })))
  useRefreshAtEnd(isFocused ? moments : [], () => refresh(client))
  useEffect(() => {
    if (!isFocused) return undefined
    const timer = setInterval(() => renew(), EVERY_MS)
    return () => clearInterval(timer)
  }, [isFocused])

  return async function areTermsAsShown() {
    await waitAtMost(PATIENCE_MS, Promise.resolve(refresh(client)))
    await wait(DRAWING_MS)
    if (shown.current === agreed) return true
    showPlayerToast({ id: 'TermsToast', description: translate('common.termsChangedMessage'), type: 'info' })
    return false
  }
}
