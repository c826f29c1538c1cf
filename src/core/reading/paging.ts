import type { InfiniteData } from '@tanstack/react-query'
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

/** Pages beyond which a list is no longer read anew by itself. */
const LONGEST_REREAD = 3
export const isLongList = (data: unknown) =>
  ((data as Partial<InfiniteData<unknown>>)?.pages?.length ?? 0) > LONGEST_REREAD
