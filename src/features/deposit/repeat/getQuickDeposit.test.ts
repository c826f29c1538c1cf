import type { DepositPaymentMethod, LastDepositInfo } from '@/store/operations/deposits'
import { getQuickDeposit } from './getQuickDeposit'

const methods = [{ id: 'card' }, { id: 'wallet' }] as DepositPaymentMethod[]
const last = (id: string) => ({ id, amount: 50 }) as LastDepositInfo

test.each([
  { name: 'the last deposit', last: last('wallet'), methods, expected: { id: 'wallet', amount: 50 } },
  { name: 'the last deposit while methods load', last: last('old'), expected: { id: 'old', amount: 50 } },
  {
    name: 'the first method when the last one is gone',
    last: last('old'),
    methods,
    expected: { id: 'card', amount: 10 },
  },
  { name: 'the first method to a new player', last: '' as const, methods, expected: { id: 'card', amount: 10 } },
  {
    name: 'no method that takes more than a press',
    last: '' as const,
    methods: [
      { id: 'transfer', isManualDepositMethod: true },
      { id: 'voucher', requiredFields: ['Code'] },
      ...methods,
    ] as DepositPaymentMethod[],
    expected: { id: 'card', amount: 10 },
  },
  { name: 'nothing without methods', last: last('old'), methods: [], expected: undefined },
])('offers $name', ({ last: lastDeposit, methods: offered, expected }) => {
  const deposit = getQuickDeposit(lastDeposit, offered)
  expect(deposit && { id: deposit.id, amount: deposit.amount }).toEqual(expected)
})
