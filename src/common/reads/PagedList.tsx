import { type PagedRead, type Pages, usePagedList } from '@/core/reading/usePagedList'
import { ReadList, type ReadListProps } from './ReadList'

type PagedListProps<Page, Item> = Omit<ReadListProps<Item>, 'read'> &
  Pages<Page, Item> & {
    /** The answer of a `useGet…Infinite` hook with the options `PAGE_BY_PAGE`. */
    read: PagedRead<Page>
  }

/** A long list that is read page by page. */
export function PagedList<Page, Item>({ read, getItems, hasEqualEntries, ...rest }: PagedListProps<Page, Item>) {
  return <ReadList {...rest} read={usePagedList(read, { getItems, getId: rest.getId, hasEqualEntries })} />
}
