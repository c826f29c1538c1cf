import { useEffect, useEffectEvent, useRef } from 'react'

type PagedRead = { isFetching: boolean; hasNextPage: boolean; fetchNextPage: () => unknown }

/** Asks for the next page when the end of a list comes near. Asked while the list is busy, it does so once afterwards. */
export function useFetchNextPage({ isFetching, hasNextPage, fetchNextPage }: PagedRead) {
  const isPending = useRef(false)

  function fetchMore() {
    if (isFetching) isPending.current = true
    else if (hasNextPage) void fetchNextPage()
  }

  const catchUp = useEffectEvent(() => {
    if (!isPending.current) return
    isPending.current = false
    void fetchNextPage()
  })
  useEffect(() => {
    if (hasNextPage && !isFetching) catchUp()
  }, [hasNextPage, isFetching])

  return fetchMore
}
