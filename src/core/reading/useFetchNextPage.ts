import { useEffect, useEffectEvent, useRef } from 'react'

type PagedRead = {
  isFetching: boolean
  hasNextPage: boolean
  fetchNextPage: () => unknown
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

  function fetchMore() {
    const isPausing = isFetchNextPageError && Date.now() - errorUpdatedAt < PAUSE_AFTER_FAILURE_MS
    if (isFetching) isPending.current = true
    else if (hasNextPage && !isPausing) void fetchNextPage()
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
