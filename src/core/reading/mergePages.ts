/**
 * The entries of all pages, each once: lists shift while they are read, so a later page may repeat an earlier one. Where
 * entries have no identity of their own, equal ones on one page are several.
 */
export function mergePages<Item>(
  pages: readonly (readonly Item[] | null | undefined)[],
  getId: (item: Item) => unknown,
  { hasEqualEntries = false } = {},
) {
  /** The number of the page that had each entry first. */
  const known = new Map<unknown, number>()
  function isNew(item: Item, page: number) {
    const id = getId(item) ?? item
    const first = known.get(id)
    if (first === undefined) known.set(id, page)
    return first === undefined || (hasEqualEntries && first === page)
  }
  return pages.flatMap((page, number) => page?.filter(item => isNew(item, number)) ?? [])
}
