import type { PagingDetails } from '@/store/records/common'

/** The page after the one just delivered, if there is one. */
export function getNextPageParam(paging?: PagingDetails | null) {
  const { currentPage = 0, pageSize = 0, totalItems = 0 } = paging ?? {}
  const nextPage = currentPage + 1
  return pageSize > 0 && nextPage < Math.ceil(totalItems / pageSize) ? nextPage : undefined
}
