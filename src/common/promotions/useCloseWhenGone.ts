import type { QueryKey } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useRef } from 'react'
import { useCached } from '@/core/reading/useCached'
import { useRefreshInFront } from '@/core/reading/useRefreshInFront'
import { useOwnScreen } from '@/core/screens/useOwnScreen'

/**
 * Closes the sheet of a promotion when the promotion has disappeared from the lists beneath, because it has ended, was
 * used elsewhere or was given up. The sheet stays open while one of the lists is being read, as the promotion may have
 * moved there.
 */
export function useCloseWhenGone(lists: QueryKey, isListed: boolean) {
  const { close } = useOwnScreen()
  useRefreshInFront((client, options) => client.invalidateQueries({ queryKey: lists }, options))
  const wasListed = useRef(false)

  const areKnown = useCached(cache => {
    const states = cache.findAll({ queryKey: lists, type: 'active' }).map(({ state }) => state)
    const isKnown = ({ status, fetchStatus, isInvalidated }: (typeof states)[number]) =>
      status === 'success' && fetchStatus === 'idle' && !isInvalidated
    return states.length > 0 && states.every(isKnown)
  })
  const leave = useEffectEvent(() => void close())
  useEffect(() => {
    if (isListed) wasListed.current = true
    else if (areKnown && wasListed.current) leave()
  }, [isListed, areKnown])
}
