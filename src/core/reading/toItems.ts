import type { Read } from './Read'

/** A screenful of cards that are on their way. */
const placeholders: undefined[] = Array.from({ length: 20 })

/** The entries of a list; until it has answered an empty one for each that may come. */
export const toItems = <Item>({
  data,
  isError,
}: Pick<Read<readonly Item[]>, 'data' | 'isError'>): readonly (Item | undefined)[] =>
  data ?? (isError ? [] : placeholders)
