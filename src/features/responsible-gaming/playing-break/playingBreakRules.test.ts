import { enGB } from 'date-fns/locale/en-GB'
import { findExclusion, formatBreakLength, toSentReason } from './playingBreakRules'

test.each([
  { days: 1, words: '1 day' },
  { days: 7, words: '1 week' },
  { days: 30, words: '4 weeks 2 days' },
  { days: 90, words: '3 months' },
  { days: 180, words: '5 months 4 weeks 1 day' },
  { days: 365, words: '1 year' },
  { days: 0.0625, words: '1 hour 30 minutes' },
])('a break of $days days reads "$words"', ({ days, words }) => {
  expect(formatBreakLength(days * 86_400, enGB)).toBe(words)
})

test.each([
  { reasonType: 'other', reason: 'Exams', isRequired: true, sent: { reasonType: 'other', reason: 'Exams' } },
  // The text was typed for "other" before the player chose another reason.
  { reasonType: 'unfair', reason: 'Exams', isRequired: true, sent: { reasonType: 'unfair', reason: null } },
  { reasonType: 'discontent', reason: '', isRequired: true, sent: { reasonType: 'discontent', reason: null } },
  { reasonType: 'other', reason: 'Exams', isRequired: false, sent: { reasonType: 'none', reason: null } },
] as const)('$reasonType with "$reason", required: $isRequired', ({ isRequired, sent, ...values }) => {
  expect(toSentReason(values, isRequired)).toEqual(sent)
})

test.each([
  { reasons: ['SelfExcluded'], end: '2027-06-30T10:00:00Z', found: { isExclusion: true, endDate: 1_814_349_600 } },
  { reasons: ['Locked', 'SelfExcluded'], end: null, found: { isExclusion: true, endDate: undefined } },
  // The date of an earlier exclusion keeps nobody from a break.
  { reasons: ['PlayingBreak'], end: '2025-06-30T10:00:00Z', found: undefined },
] as const)('$reasons until $end', ({ reasons, end, found }) => {
  const allowedSports = { isAllowedToPlay: false, reasonsNotAllowedToPlay: [...reasons] }
  expect(findExclusion({ allowedSports, selfExclusionExpiryDate: end })).toEqual(found)
})
