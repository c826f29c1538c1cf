import { fillRows } from './fillRows'

test.each([
  { blocks: [1, 1, 1], rows: [[1, 1, 1]] },
  { blocks: [2, 2, 1], rows: [[2], [2, 1]] },
  { blocks: [3, 1, 3], rows: [[3], [1], [3]] },
  { blocks: [], rows: [] },
])('blocks of $blocks columns stand as $rows where there are three', ({ blocks, rows }) => {
  const filled = fillRows(
    blocks.map(columns => ({ columns })),
    3,
  )
  expect(filled.map(row => row.map(({ columns }) => columns))).toEqual(rows)
})
