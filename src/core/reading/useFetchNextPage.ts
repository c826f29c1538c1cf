import { useEffect, useEffectEvent, useRef } from 'react'

type PagedRead = {
  isFetching: boolean
  hasNextPage: boolean
  fetchNextPage: () => Promise<unknown>
  isFetchNextPageError?: boolean
  errorUpdatedAt?: number
}

/** A list asks again as soon as the placeholders of a failed page are gone, which would go on without end. */
const PAUSE_AFTER_FAILURE_MS = 5000

/** Asks for the next page when the end of a list comes near. Asked while the list is busy, it does so once afterwards. */
export function useFetchNextPage({
  isFetching,
  hasNextPage,
  fetchNextPage,
  isFetchNextPageError = false,
  errorUpdatedAt = 0,
}: PagedRead) {
  const isPending = useRef(false)
  /** A list may ask twice before `isFetching` has come round. */
  const isAsked = useRef(false)

  function fetchMore() {
    const isPausing = isFetchNextPageError && Date.now() - errorUpdatedAt < PAUSE_AFTER_FAILURE_MS
    if (isFetching) isPending.current = true
    else if (hasNextPage && !isPausing && !isAsked.current) void fetchOnce()
  }

  async function fetchOnce() {
    isAsked.current = true
    await fetchNextPage()
    isAsked.current = false
  }

  const catchUp = useEffectEvent(() => {
    if (!isPending.current) return
    isPending.current = false
    fetchMore()
  })
  useEffect(() => {
    if (hasNextPage && !isFetching) catchUp()
  }, [hasNextPage, isFetching])

  return fetchMore
}
