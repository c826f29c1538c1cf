import { isPlayerAtRisk } from './isPlayerAtRisk'

const noon = new Date(2026, 2, 10, 12).getTime()

test.each([
  { player: { apClassification: 'M' as const }, isAtRisk: true },
  { player: { apClassification: 'H' as const }, isAtRisk: true },
  { player: { birthdate: '2002-03-11', youngAdultAge: 24 }, isAtRisk: true },
  // The birthday itself.
  { player: { birthdate: '2002-03-10', youngAdultAge: 24 }, isAtRisk: false },
  { player: { birthdate: '2002-03-11' }, isAtRisk: false },
  { player: { youngAdultAge: 24 }, isAtRisk: true },
])('$player: $isAtRisk', ({ player, isAtRisk }) => {
  expect(isPlayerAtRisk(player, noon)).toBe(isAtRisk)
})
