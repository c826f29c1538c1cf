import type { Read } from './Read'

/** Cards that are on their way. */
const placeholders: undefined[] = Array.from({ length: 20 })

/** The entries of a list; until it has answered, an empty one for each that may come: as many as fill a screen, or `count`. */
export const toItems = <Item>(
  { data, isError }: Pick<Read<readonly Item[]>, 'data' | 'isError'>,
  count = placeholders.length,
): readonly (Item | undefined)[] => data ?? (isError ? [] : placeholders.slice(0, count))
