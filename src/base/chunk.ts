/** Cuts a list into pieces of the same length; the last one may be shorter. */
export const chunk = <Item>(list: readonly Item[], size: number) =>
  Array.from({ length: Math.ceil(list.length / size) }, (_, index) => list.slice(index * size, (index + 1) * size))
