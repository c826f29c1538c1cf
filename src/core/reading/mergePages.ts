/** The entries of all pages, each once: lists shift while pages are read, so a later page may repeat an earlier one. */
export function mergePages<Item>(
  pages: readonly (readonly Item[] | null | undefined)[],
  getId: (item: Item) => unknown,
) {
  const items = new Map<unknown, Item>()
  for (const item of pages.flatMap(page => page ?? [])) {
    const id = getId(item) ?? item
    if (!items.has(id)) items.set(id, item)
  }
  return [...items.values()]
}
