import { mergePages } from '@/core/reading/mergePages'
import { findDayStarts, getEntryId } from './entries'

const movement = (id: number, day: number, hour: number, balance: number) => ({
  id,
  timestamp: new Date(2026, 2, day, hour).getTime() / 1000,
  balance,
  totalBalance: 100 + balance,
  bonus: 0,
  totalBonus: 0,
})
const win = movement(7, 2, 0, 5)
const bet = movement(7, 2, 0, -1)
const deposit = movement(6, 1, 23, 20)

test('all movements of a page stay, also equal ones; those that a later page repeats stay once', () => {
  expect(
    mergePages(
      [
        [win, win, bet],
        [{ ...bet }, deposit],
      ],
      getEntryId,
      { hasEqualEntries: true },
    ),
  ).toEqual([win, win, bet, deposit])
})

test('a day begins at midnight', () => {
  expect([...findDayStarts([win, bet, deposit])]).toEqual([win, deposit])
})
