import { getNextPageParam } from '@/store/helpers/getNextPageParam'
import type { PagingDetails } from '@/store/records/common'

/** The back end has two names for the paging block of an answer. */
type PagedAnswer = { paging?: PagingDetails | null; pagingDetails?: PagingDetails | null }

export function findPaging<Page>(page: Page) {
  const { paging, pagingDetails } = page as PagedAnswer
  return paging ?? pagingDetails
}

/** Lets a paged read go on from page to page: `useGet…Infinite(params, { query: PAGE_BY_PAGE })`. */
export const PAGE_BY_PAGE = {
  initialPageParam: 0,
  getNextPageParam: (page: PagedAnswer) => getNextPageParam(findPaging(page)),
}
