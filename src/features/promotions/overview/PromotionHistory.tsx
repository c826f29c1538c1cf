import { type InfiniteData, type QueryKey, useInfiniteQuery, type UseInfiniteQueryOptions } from '@tanstack/react-query'
import type { ReactElement, ReactNode } from 'react'
import { type FlatListProps, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { type ListRows, useListRows } from '@/common/reads/useListRows'
import { type Pages, usePagedList } from '@/core/reading/usePagedList'
import { PromotionPage } from './PromotionPage'

export type PromotionHistoryProps<Page, Item> = Omit<ListRows<Item>, 'read'> &
  Pick<FlatListProps<Item>, 'ItemSeparatorComponent'> &
  Pages<Page, Item> & {
    /** What `useGet…InfiniteQueryOptions(params, { query: PAGE_BY_PAGE })` gives. */
    query: UseInfiniteQueryOptions<Page, unknown, InfiniteData<Page, number>, QueryKey, number>
    /** Above the rows. */
    renderHeader?: (firstPage: Page) => ReactNode
  }

type Props<Page, Item> = PromotionHistoryProps<Page, Item> & {
  /** Whether the history is read and shown. The header is always shown. */
  isOpen: boolean
  header: ReactElement
  onRefresh: () => Promise<unknown>
}

/** What has become of earlier promotions, page by page below the header of their screen. */
export function PromotionHistory<Page, Item>({
  query,
  getItems,
  renderHeader,
  isOpen,
  header,
  onRefresh,
  ItemSeparatorComponent,
  ...list
}: Props<Page, Item>) {
  const pages = useInfiniteQuery({ ...query, enabled: isOpen })
  const read = usePagedList(pages, { getItems, getId: list.getId })
  const firstPage = pages.data?.pages[0]
  const rows = useListRows({ ...list, read })
  return (
    <PromotionPage
      header={
        <>
          {header}
          {isOpen && firstPage && renderHeader && <View style={styles.rowsHeader}>{renderHeader(firstPage)}</View>}
        </>
      }
      onRefresh={() => Promise.all([isOpen && read.refetch(), onRefresh()])}
      {...(isOpen && { ...rows, ItemSeparatorComponent })}
    />
  )
}

const styles = StyleSheet.create(({ spacing }) => ({ rowsHeader: { paddingBottom: spacing.gridSize(2) } }))
