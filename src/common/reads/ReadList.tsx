import type { ComponentProps, ReactElement } from 'react'
import { useRefreshByUser } from '@/core/reading/useRefreshByUser'
import { RefreshControl } from '@/design-system/atoms/RefreshControl'
import { SafeAreaList } from '@/design-system/atoms/SafeAreaList'
import { useGridDimensions } from '@/design-system/hooks/useGridDimensions'
import { useKeepPlace } from './useKeepPlace'
import { type ListRows, useListRows } from './useListRows'

type Rest<Item> = Omit<ComponentProps<typeof SafeAreaList<Item | undefined>>, 'data' | 'renderItem'>

export type ReadListProps<Item> = Omit<ListRows<Item>, 'renderItem'> &
  Rest<Item> & {
    renderItem: (item: Item, width: number) => ReactElement | null
    header?: ReactElement
    /** Shows only the header, for example while another tab in it is selected. */
    isHeaderOnly?: boolean
    /** Cards that would grow wider than this stand side by side. */
    maxCardWidth?: number
    /** What a pull reads anew beside the list itself. */
    onRefresh?: () => Promise<unknown>
  }

const nothing: undefined[] = []

/** A long list of a screen, with all its states. Whatever the list itself can do may be set from outside. */
export function ReadList<Item>({
  read,
  getId,
  renderItem,
  placeholder,
  empty,
  failure,
  header,
  footer,
  isHeaderOnly = false,
  maxCardWidth = Infinity,
  onRefresh,
  ref,
  ...rest
}: ReadListProps<Item>) {
  const { numColumns, itemWidth } = useGridDimensions({ maxCardWidth, minNumColumns: 1 })
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(() => Promise.all([read.refetch(), onRefresh?.()]))
  const rows = useListRows({
    read,
    getId,
    renderItem: item => renderItem(item, itemWidth),
    placeholder,
    empty,
    failure,
    footer,
  })
  const list = useKeepPlace(rest.numColumns ?? numColumns, rows.data, ref)

  return (
    <SafeAreaList
      ref={list}
      numColumns={numColumns}
      getItemType={item => (item === undefined ? 'placeholder' : 'item')}
      refreshControl={<RefreshControl refreshing={isRefetchingByUser} onRefresh={refetchByUser} />}
      ListHeaderComponent={header}
      {...rows}
      {...(isHeaderOnly && { data: nothing, ListEmptyComponent: null, ListFooterComponent: null, onEndReached: null })}
      {...rest}
    />
  )
}
