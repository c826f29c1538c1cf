import type { UserNotification } from '@/store/operations/notifications'
import { getLogoWidth, getPopups, getUnreadBadge } from './headerRules'

test.each([
  [undefined, undefined],
  [0, undefined],
  [9, '9'],
  [10, '!'],
])('%s unread notifications show %s', (count, badge) => {
  expect(getUnreadBadge(count)).toBe(badge)
})

test.each([
  { width: 200, height: 50, url: 'x', shown: 96 },
  { width: 120, height: 0, url: 'x', shown: 24 },
  { width: null, height: 50, url: 'x', shown: 24 },
  { width: 200, height: 50, url: null, shown: 0 },
])('a logo of $width x $height is $shown wide', ({ shown, ...logo }) => {
  expect(getLogoWidth(logo, 24)).toBe(shown)
})

const now = 1_000_000
const pack = (change: object = {}) => ({
  templateName: 'BoosterPackAwarded',
  templateArgumentsV2: { riveAnimations: { imageItems: [{}] }, expiryDate: 1001, claimable: true, ...change },
})

test.each([
  { what: 'a boost', notification: { templateName: 'BoostAwarded' }, isOpened: true },
  { what: 'a toast', notification: { templateName: 'BoostAwarded', notificationStyle: 'Toast' }, isOpened: false },
  { what: 'one already shown', notification: { templateName: 'BoostAwarded', notificationId: 'old' }, isOpened: false },
  { what: 'a booster pack', notification: pack(), isOpened: true },
  { what: 'an expired pack', notification: pack({ expiryDate: 1000 }), isOpened: false },
  { what: 'a claimed pack', notification: pack({ claimable: false }), isOpened: false },
  { what: 'a pack without animation', notification: pack({ riveAnimations: {} }), isOpened: false },
  { what: 'a pack without anything', notification: { templateName: 'BoosterPackAwarded' }, isOpened: false },
])('$what pops up: $isOpened', ({ notification, isOpened }) => {
  const list = [{ notificationId: 'new', notificationStyle: 'Popup', ...notification }] as UserNotification[]
  expect(getPopups(list, now, new Set(['old']))).toEqual(isOpened ? list : [])
})
