import type { Read } from './Read'

/** What a list needs to know of its read; only one that comes page by page has more than its entries. */
export type ListRead<Item> = Read<readonly Item[]> & {
  /** The entries, with an empty one for each that is on its way. */
  items?: readonly (Item | undefined)[]
  fetchMore?: () => void
  /** Only after the next page has failed. */
  retryNextPage?: () => unknown
}
