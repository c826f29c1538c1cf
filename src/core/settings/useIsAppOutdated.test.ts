import { isOutdated } from './useIsAppOutdated'

test.each([
  { approved: ['3.35.0'], outdated: true },
  { approved: ['3.34.0', '3.35.0'], outdated: false },
  { approved: ['3.9.0'], outdated: false },
  { approved: ['3.100.0', '4.0'], outdated: true },
  { approved: [], outdated: false },
])('version 3.34.0 where $approved are approved: $outdated', ({ approved, outdated }) => {
  expect(isOutdated('3.34.0', approved)).toBe(outdated)
})
