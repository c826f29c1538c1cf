import type { ComponentProps, ReactElement } from 'react'
import { type ListRows, useListRows } from '@/common/reads/useListRows'
import { type PagedRead, type Pages, usePagedList } from '@/core/reading/usePagedList'
import { FormSheetFlatList } from '@/design-system/components/FormSheetFlatList'

type FormSheetPagedListProps<Page, Item> = Omit<
  ComponentProps<typeof FormSheetFlatList<Item | undefined>>,
  'data' | 'renderItem'
> &
  Omit<ListRows<Item>, 'read'> &
  Pages<Page, Item> & { read: PagedRead<Page>; header?: ReactElement }

/** `PagedList` for form sheets. */
export function FormSheetPagedList<Page, Item>({
  read,
  getItems,
  getId,
  renderItem,
  placeholder,
  empty,
  failure,
  header,
  footer,
  ...rest
}: FormSheetPagedListProps<Page, Item>) {
  const list = usePagedList(read, { getItems, getId })
  const rows = useListRows({ read: list, getId, renderItem, placeholder, empty, failure, footer })
  return <FormSheetFlatList ListHeaderComponent={header} {...rows} {...rest} />
}
