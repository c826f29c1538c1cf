import type { InfiniteData, UseInfiniteQueryResult } from '@tanstack/react-query'
import type { PagedOptions } from '@/store/family'
import { appendContentLoaders } from '@/store/helpers/appendContentLoaders'
import type { PagingDetails } from '@/store/records/common'
import { mergePages } from './mergePages'
import { findPaging } from './paging'
import { useFetchNextPage } from './useFetchNextPage'

/** Options of a paged read; a deferred one holds back its next page while its parameters are about to change. */
export type PagedListOptions<Page> = Partial<PagedOptions<Page>['query']> & { isDeferred?: boolean }

export type PagedRead<Page> = UseInfiniteQueryResult<InfiniteData<Page, number>, unknown>

export type Pages<Page, Item> = {
  getItems: (page: Page) => readonly Item[] | null | undefined
  getId: (item: Item) => unknown
  /** For entries without an identity of their own: equal ones on one page are several. */
  hasEqualEntries?: boolean
}

type PagedListSettings<Page, Item> = Pages<Page, Item> & {
  /** For answers whose paging block is not at the top level. */
  getPaging?: (page: Page) => PagingDetails | null | undefined
  pageSize?: number
  isDeferred?: boolean
}

/** The pages of a read as one list without repeats. */
export function usePagedList<Page, Item>(
  read: PagedRead<Page>,
  {
    getItems,
    getId,
    hasEqualEntries,
    getPaging = findPaging,
    pageSize = 20,
    isDeferred = false,
  }: PagedListSettings<Page, Item>,
) {
  const { isPending, isPaused, isFetching, isFetchingNextPage, isFetchNextPageError, fetchNextPage, hasNextPage } = read
  const isNextPageComing = isFetchingNextPage || (isPaused && hasNextPage)
  const pages = read.data?.pages
  const lastPage = pages?.at(-1)
  const paging = lastPage && getPaging(lastPage)
  const data = pages && mergePages(pages.map(getItems), getId, { hasEqualEntries })

  return {
    data,
    /** With an empty entry for each one on its way. */
    items: appendContentLoaders(data ?? [], { paging, pageSize, isPending: isPending || isNextPageComing }),
    isError: read.isError,
    error: read.error,
    refetch: read.refetch,
    totalItems: paging?.totalItems,
    lastPage,
    fetchMore: useFetchNextPage({
      isFetching: isFetching || isDeferred,
      hasNextPage,
      fetchNextPage,
      isFetchNextPageError,
      errorUpdatedAt: read.errorUpdatedAt,
    }),
    retryNextPage: isFetchNextPageError ? fetchNextPage : undefined,
  }
}
