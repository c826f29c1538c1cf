import { getRankingRows } from './getRankingRows'

const place = (position: number, username: string) => ({ id: position, position, username })
const ranking = [place(1, 'Ann'), place(2, 'Me'), place(3, 'Bo'), place(4, 'Me'), undefined]

const show = (own: number[], username?: string) => {
  const { ownRows, otherRows } = getRankingRows(ranking, {
    ownEntries: own.map(position => place(position, 'Me')),
    username,
  })
  return [...ownRows, ...otherRows].map(row => (row ? `${row.entry.position}${row.isHighlighted ? '*' : ''}` : '…'))
}

test.each([
  { who: 'a visitor', own: [], username: undefined, rows: ['1', '2', '3', '4', '…'] },
  { who: 'a player with two places', own: [2, 4], username: 'Me', rows: ['2*', '4*', '1', '3', '…'] },
  { who: 'a player whose places come later', own: [9], username: 'Me', rows: ['9*', '1', '2*', '3', '4*', '…'] },
])('$who sees the own places first, and none twice', ({ own, username, rows }) => {
  expect(show(own, username)).toEqual(rows)
})
