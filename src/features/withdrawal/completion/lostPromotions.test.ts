import type { CancelledVoucher, PromotionsCancelledOnWithdrawal } from '@/store/operations/promotions'
import { getLossText, groupVouchersByAmount, hasLoss } from './lostPromotions'

const nothing: PromotionsCancelledOnWithdrawal = { boosts: { items: [] }, purchaseKeys: {} }
const vouchers = { items: [10, 5, 10, 10].map((amount, voucherId): CancelledVoucher => ({ voucherId, amount })) }
const purchaseKeys = { items: [{ numberOfKeys: 3, shopItemName: 'Cinema tickets' }] }

test.each([
  { lost: {}, isLoss: false, text: 'completeWithdrawGenericCancellationDescription' },
  { lost: { currency: 'EUR' }, isLoss: false, text: 'completeWithdrawGenericCancellationDescription' },
  { lost: { vouchers }, isLoss: true, text: 'completeWithdrawGenericCancellationDescription' },
  { lost: { totalPotentialLoss: 12.5 }, isLoss: true, text: 'completeWithdrawNoteBody' },
  { lost: { totalPotentialLoyaltySpendablePointsLoss: 1 }, isLoss: true, text: 'completeWithdrawNoteBody' },
  { lost: { purchaseKeys }, isLoss: true, text: 'completeWithdrawNonMonetaryPromotionNoteBody' },
  {
    lost: { totalPotentialLoss: 1, purchaseKeys },
    isLoss: true,
    text: 'completeWithdrawMonetaryAndNonMonetaryPromotionNoteBody',
  },
])('$lost asks first: $isLoss', ({ lost, isLoss, text }) => {
  const record = { ...nothing, ...lost }
  const hasMoneyLoss = !!record.totalPotentialLoss || !!record.totalPotentialLoyaltySpendablePointsLoss
  expect(hasLoss(record)).toBe(isLoss)
  expect(getLossText(record, hasMoneyLoss)).toBe(`profile.withdraw.${text}`)
})

test('vouchers of one amount share a row', () => {
  expect(groupVouchersByAmount(vouchers.items)).toEqual([
    { voucherId: 0, amount: 10, count: 3 },
    { voucherId: 1, amount: 5, count: 1 },
  ])
})
