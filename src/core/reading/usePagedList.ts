import type { InfiniteData, UseInfiniteQueryResult } from '@tanstack/react-query'
import type { PagedOptions } from '@/store/family'
import { appendContentLoaders } from '@/store/helpers/appendContentLoaders'
import type { PagingDetails } from '@/store/records/common'
import { mergePages } from './mergePages'
import { useFetchNextPage } from './useFetchNextPage'

/** Options of a paged read; a deferred one holds back its next page while its parameters are about to change. */
export type PagedListOptions<Page> = Partial<PagedOptions<Page>['query']> & { isDeferred?: boolean }

type List<Page, Item> = {
  getList: (page: Page) => { results?: Item[]; pagingDetails?: PagingDetails }
  getId: (item: Item) => unknown
  pageSize: number
  isDeferred?: boolean
}

/** The pages of a read as one list, followed by an empty entry for each one on its way. */
export function usePagedList<Page, Item>(
  read: UseInfiniteQueryResult<InfiniteData<Page, number>, unknown>,
  { getList, getId, pageSize, isDeferred = false }: List<Page, Item>,
) {
  const { data, isLoading, isFetching, isFetchingNextPage, hasNextPage, fetchNextPage } = read
  const lists = data?.pages.map(getList) ?? []
  const paging = lists.at(-1)?.pagingDetails
  const items = mergePages(
    lists.map(({ results }) => results),
    getId,
  )

  return {
    items: appendContentLoaders(items, { paging, pageSize, isPending: isLoading || isFetchingNextPage }),
    totalItems: paging?.totalItems,
    lastPage: data?.pages.at(-1),
    fetchMore: useFetchNextPage({ isFetching: isFetching || isDeferred, hasNextPage, fetchNextPage }),
  }
}
