import type { PagingDetails } from '@/store/records/common'

type Progress = { paging?: PagingDetails | null; pageSize: number; isPending: boolean }

/** The list with an empty entry for each one that the page under way will bring. */
export function appendContentLoaders<Item>(
  items: Item[],
  { paging, pageSize, isPending }: Progress,
): (Item | undefined)[] {
  if (!isPending) return items
  const missing = paging ? Math.max((paging.totalItems ?? 0) - items.length, 0) : pageSize
  return [...items, ...Array<undefined>(Math.min(missing, pageSize)).fill(undefined)]
}
