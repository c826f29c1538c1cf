import { useIdentityStore } from '@/login/identity'
import { beginOutsideCheck, endOutsideCheck } from './outsideChecks'

const HOUR = 3_600_000

test.each([
  { title: 'the player comes back', player: 'lotte', after: HOUR - 1, counts: true },
  { title: 'it took too long', player: 'lotte', after: HOUR, counts: false },
  { title: 'somebody else has logged in', player: 'robin', after: 0, counts: false },
])('a return when $title', ({ player, after, counts }) => {
  jest.useFakeTimers()
  useIdentityStore.setState({ user: { sub: 'lotte' } })
  beginOutsideCheck('bankConsent')
  jest.advanceTimersByTime(after)
  useIdentityStore.setState({ user: { sub: player } })
  expect(endOutsideCheck('idin')).toBe(false)
  expect(endOutsideCheck('bankConsent')).toBe(counts)
  expect(endOutsideCheck('bankConsent')).toBe(false)
})
