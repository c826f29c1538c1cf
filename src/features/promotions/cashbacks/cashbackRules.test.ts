import { enGB } from 'date-fns/locale/en-GB'
import { getCashbackRate, getCashbackVoucherDuration, getRewardActionName } from './cashbackRules'

test.each([
  [{ cashbackPercentage: 10 }, 0.1],
  [{ cashbackPercentage: 10, guaranteedRtp: 92.5 }, 0.925],
])('%j pays back %d', (cashback, rate) => {
  expect(getCashbackRate(cashback)).toBe(rate)
})

test.each([
  { payoutType: 'Voucher', voucherDuration: 86_400, text: '1 day' },
  { payoutType: 'Voucher', voucherDuration: 0, text: undefined },
  { payoutType: 'Cash', voucherDuration: 86_400, text: undefined },
] as const)('$payoutType for $voucherDuration seconds is valid for $text', ({ text, ...cashback }) => {
  expect(getCashbackVoucherDuration(cashback, enGB)).toBe(text)
})

test.each([
  [{ maxPayoutReachedAction: 'FreeSpins' }, 'FreeSpins'],
  [{ maxPayoutReachedAction: 'FreeSpins', maxPayoutReachedActionNameTranslations: [] }, ''],
  [{}, ''],
])('%j brings "%s" on top', (cashback, name) => {
  expect(getRewardActionName(cashback, 'EN')).toBe(name)
})
