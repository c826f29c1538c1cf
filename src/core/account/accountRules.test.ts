import { validationRules } from '@/core/base/validationRules'
import { getRankIndex, hasRequiredRank } from '@/core/promotions/loyaltyRanks'
import { isOutdated } from '@/core/settings/useIsAppOutdated'
import { checkUsername } from './useUpdateUsername'

test.each([
  { approved: ['3.35.0'], outdated: true },
  { approved: ['3.34.0', '3.35.0'], outdated: false },
  { approved: ['3.9.0'], outdated: false },
  { approved: ['3.100.0', '4.0'], outdated: true },
  { approved: [], outdated: false },
])('version 3.34.0 where $approved are approved: $outdated', ({ approved, outdated }) => {
  expect(isOutdated('3.34.0', approved)).toBe(outdated)
})

test.each([
  ['', 'required'],
  ["Zoë O'Neil-2 x", undefined],
  ['two  blanks', 'valid'],
  [' blank', 'valid'],
  ['hyphen-', 'valid'],
  ['a'.repeat(50), undefined],
  ['a'.repeat(51), 'maxLength'],
])('user name "%s": %s', (username, broken) => {
  expect(checkUsername(username)).toBe(broken)
})

test.each([
  ['passwordValid', 'Abcdefg1', false],
  ['passwordValid', 'Abcdef1!', true],
  ['passwordValid', 'Abcde1!', false],
  ['emailValid', 'a.b@site.example.c', false],
  ['emailValid', 'a.b@site.example.co', true],
] as const)('%s of "%s": %s', (rule, text, isValid) => {
  expect(validationRules[rule].test(text)).toBe(isValid)
})

test.each([
  ['Gold', 'Silver', true],
  ['Gold', 'Gold', true],
  ['Gold', 'Platinum', false],
] as const)('%s reaches %s: %s', (rank, required, isReached) => {
  expect(hasRequiredRank(rank, required)).toBe(isReached)
})

test('the animations count ranks from 1', () => {
  expect([getRankIndex(), getRankIndex('Standard'), getRankIndex('VIP')]).toEqual([0, 1, 7])
})
