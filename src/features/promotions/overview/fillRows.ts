/** Puts blocks side by side as long as there are columns left for them. */
export function fillRows<Block extends { columns: number }>(blocks: readonly Block[], numColumns: number) {
  const rows: Block[][] = []
  let free = 0
  for (const block of blocks) {
    if (block.columns > free) {
      rows.push([])
      free = numColumns
    }
    rows.at(-1)!.push(block)
    free -= block.columns
  }
  return rows
}
