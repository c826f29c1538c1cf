import { type InfiniteData, type QueryKey, useInfiniteQuery, type UseInfiniteQueryOptions } from '@tanstack/react-query'
import type { ReactElement, ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ReadList, type ReadListProps } from '@/common/reads/ReadList'
import { type Pages, usePagedList } from '@/core/reading/usePagedList'
import { type Rows, toReadList } from './PromotionRows'

export type PromotionHistoryProps<Page, Item> = Omit<
  ReadListProps<Item>,
  'read' | 'header' | 'isHeaderOnly' | 'onRefresh'
> &
  Pages<Page, Item> & {
    /** What `useGet…InfiniteQueryOptions(params, { query: PAGE_BY_PAGE })` gives. */
    query: UseInfiniteQueryOptions<Page, unknown, InfiniteData<Page, number>, QueryKey, number>
    /** Above the rows. */
    renderHeader?: (firstPage: Page) => ReactNode
  }

type Props<Page, Item> = PromotionHistoryProps<Page, Item> & {
  /** Whether the history is read and shown. The header is always shown. */
  isOpen: boolean
  /** What is shown in its place. */
  otherRows: Rows
  header: ReactElement
  onRefresh: () => Promise<unknown>
}

/** What has become of earlier promotions, page by page below the header of their screen. */
export function PromotionHistory<Page, Item>({
  query,
  getItems,
  renderHeader,
  isOpen,
  otherRows,
  header,
  onRefresh,
  ...rows
}: Props<Page, Item>) {
  const pages = useInfiniteQuery({ ...query, enabled: isOpen })
  const read = usePagedList(pages, { getItems, getId: rows.getId })
  const firstPage = pages.data?.pages[0]
  const list = {
    withCardSpacing: false,
    onRefresh,
    header: (
      <>
        {header}
        {isOpen && firstPage && renderHeader && <View style={styles.rowsHeader}>{renderHeader(firstPage)}</View>}
      </>
    ),
  }
  return isOpen ? <ReadList {...list} {...rows} read={read} /> : <ReadList {...list} {...toReadList(otherRows)} />
}

const styles = StyleSheet.create(({ spacing }) => ({ rowsHeader: { paddingBottom: spacing.gridSize(2) } }))
