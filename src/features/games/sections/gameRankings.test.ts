import { getDuration, toRankedGames } from './gameRankings'

test.each([
  [59, 'EN', '59', 'Minutes'],
  [60, 'EN', '1', 'Hours'],
  [90, 'EN', '1.5', 'Hours'],
  [90, 'NL', '1,5', 'Hours'],
  [100, 'EN', '1.7', 'Hours'],
])('a period of %d minutes reads in %s as %s %s', (minutes, language, count, unit) => {
  expect(getDuration(minutes, language)).toEqual({ key: `games.gameRanking.duration${unit}`, count })
})

test('the order is that of the ranking; a game that is gone leaves its place to the next', () => {
  const entries = [9, 3, 1].map(gameId => ({ gameId, rtp: gameId }))
  expect(toRankedGames(entries, [{ id: 1 }, { id: 3 }])).toEqual([
    { game: { id: 3 }, rtp: 3 },
    { game: { id: 1 }, rtp: 1 },
  ])
})
