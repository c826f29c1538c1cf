import { getNextPrompt, type WaitingPrompts } from './promptTurns'

type Case = { waiting: WaitingPrompts; isOccupied?: boolean; next?: string }

test.each<Case>([
  { waiting: {} },
  { waiting: { onboarding: 5 }, next: 'onboarding' },
  { waiting: { onboarding: 6 } },
  { waiting: { onboarding: 0 }, isOccupied: true },
  { waiting: { inactivity: 0, onboarding: 0 }, isOccupied: true, next: 'inactivity' },
  { waiting: { lowBalance: 0, notifications: 0, consent: 0 }, next: 'consent' },
  // The first steps come in a moment: an offer to deposit would be in their way.
  { waiting: { lowBalance: 0, onboarding: 6 } },
  { waiting: { lowBalance: 0, limitOverview: 6 } },
  { waiting: { limitOverview: 6, sessionLimit: 0 }, next: 'sessionLimit' },
])('of $waiting the next is $next, with something in the way: $isOccupied', ({ waiting, isOccupied = false, next }) => {
  expect(getNextPrompt(waiting, isOccupied, 5)).toBe(next)
})
