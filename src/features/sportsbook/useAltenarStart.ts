import { type Query, useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useState } from 'react'

/** How long the page may wait for what it needs before that is asked for anew. */
const PATIENCE_MS = 10_000
/** The pause before the page is loaded again without the partner's widget. */
const PAUSE_MS = 2000
const TRIES = 2

const isRepeatable = ({ state, options }: Query) => state.status === 'pending' && options.retry !== false

/** Tries again where the sportsbook cannot begin: first by itself, then at a press. */
export function useAltenarStart(isReady: boolean, hasWidget: boolean, remount: () => void) {
  const client = useQueryClient()
  const [tries, setTries] = useState(0)
  const [isWidgetMissing, setIsWidgetMissing] = useState(false)
  const isStuck = !isReady || isWidgetMissing
  const hasFailed = isStuck && tries >= TRIES
  if (hasWidget && tries > 0) setTries(0)

  function tryAgain() {
    setIsWidgetMissing(false)
    if (isReady) remount()
    // Unlike a refetch, this gives up reads that never get an answer. A launch that is under way over this screen goes on.
    else void client.resetQueries({ type: 'active', predicate: isRepeatable })
  }
  const tryByItself = useEffectEvent(() => {
    setTries(tries + 1)
    tryAgain()
  })
  useEffect(() => {
    if (!isStuck || hasFailed) return
    const timer = setTimeout(() => tryByItself(), isReady ? PAUSE_MS : PATIENCE_MS)
    return () => clearTimeout(timer)
  }, [isStuck, hasFailed, isReady, tries])

  return {
    hasFailed,
    onWidgetMissing: () => setIsWidgetMissing(true),
    reload() {
      setTries(0)
      tryAgain()
    },
  }
}
