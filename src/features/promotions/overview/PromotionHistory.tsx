import { type InfiniteData, type QueryKey, useInfiniteQuery, type UseInfiniteQueryOptions } from '@tanstack/react-query'
import type { ComponentProps, ReactElement, ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { PagedList } from '@/common/reads/PagedList'

type ListProps<Page, Item> = ComponentProps<typeof PagedList<Page, Item>>

export type PromotionHistoryProps<Page, Item> = Omit<
  ListProps<Page, Item>,
  'read' | 'header' | 'isHeaderOnly' | 'onRefresh'
> & {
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
export function PromotionHistory<Page, Item>({ query, renderHeader, isOpen, header, ...list }: Props<Page, Item>) {
  const read = useInfiniteQuery({ ...query, enabled: isOpen })
  const firstPage = read.data?.pages[0]
  return (
    <PagedList
      withCardSpacing={false}
      {...list}
      read={read}
      isHeaderOnly={!isOpen}
      header={
        <>
          {header}
          {isOpen && firstPage && renderHeader && <View style={styles.rowsHeader}>{renderHeader(firstPage)}</View>}
        </>
      }
    />
  )
}

const styles = StyleSheet.create(({ spacing }) => ({ rowsHeader: { paddingBottom: spacing.gridSize(2) } }))
