import { createContext, type ReactElement, use, useLayoutEffect } from 'react'

/** What a list draws as it comes into sight; each has a key. */
export type Rows = readonly ReactElement[]

/** Takes the rows of the list around it. */
export const PromotionRowsPlace = createContext<((rows: Rows) => void) | undefined>(undefined)

/** Rows for the list of their screen or sheet. Without one they stand where they are written. */
export function PromotionRows({ rows }: { rows: Rows }) {
  const place = use(PromotionRowsPlace)
  useLayoutEffect(() => place?.(rows), [place, rows])
  useLayoutEffect(() => () => place?.([]), [place])
  return place ? null : rows
}

/** Such rows as the content of a `ReadList`. */
export const toReadList = (rows: Rows) => ({
  read: { data: rows, isError: false, refetch: async () => {} },
  getId: ({ key }: ReactElement) => key,
  renderItem: (row: ReactElement) => row,
  empty: null,
  // Their heights say nothing of those of a history in the same list.
  getItemType: () => 'group',
  // Groups that are read last may come first; the list would follow those that it showed before.
  maintainVisibleContentPosition: { disabled: true },
})
