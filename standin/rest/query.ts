// Query values arrive as text, and a list with one entry arrives as that entry alone, whatever the app's types say.
export const toList = (value: unknown) => (value == null ? [] : [value].flat().map(String))
export const toFlag = (value: unknown) => (value == null ? undefined : String(value) === 'true')
export const toNumber = (value: unknown, otherwise = 0) => (value == null || value === '' ? otherwise : Number(value))

/** One page of a list with its paging block. */
export function takePage<Item>(items: Item[], page: unknown, size: unknown, usualSize = 12) {
  const currentPage = toNumber(page)
  const pageSize = toNumber(size, usualSize)
  return {
    items: items.slice(currentPage * pageSize, (currentPage + 1) * pageSize),
    paging: { currentPage, pageSize, totalItems: items.length },
  }
}
