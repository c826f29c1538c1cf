/**
 * The entries of all pages. Lists shift while they are read, so those that an earlier page had are left out; equal ones
 * on one page are several.
 */
export function mergePages<Item>(
  pages: readonly (readonly Item[] | null | undefined)[],
  getId: (item: Item) => unknown,
) {
  const toKey = (item: Item) => getId(item) ?? item
  const known = new Set<unknown>()
  return pages.flatMap(page => {
    const added = page?.filter(item => !known.has(toKey(item))) ?? []
    added.forEach(item => known.add(toKey(item)))
    return added
  })
}
