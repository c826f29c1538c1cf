import type { ESportsBonusType } from '@/base/enums'
import type { SportsBonusAccount } from '@/store/operations/sports-bonus'
import { bonusGroups, isDepositBonus, isFreeBet, toGroups } from './sportPromotionGroups'

const createBonus = (id: number, more: Partial<SportsBonusAccount>): SportsBonusAccount => ({
  id,
  status: 'Active',
  expirationDate: 0,
  ...more,
})

test.each<{ bonusType?: ESportsBonusType; isBet: boolean; isDeposit: boolean }>([
  { bonusType: 'RiskFreeBet', isBet: true, isDeposit: false },
  { bonusType: 'FirstDeposit', isBet: false, isDeposit: true },
  { bonusType: 'Cashback', isBet: false, isDeposit: false },
  { isBet: false, isDeposit: false },
])('where a $bonusType is shown', ({ bonusType, isBet, isDeposit }) => {
  const bonus = createBonus(1, { bonusCampaign: bonusType && { name: '', bonusType } })
  expect([isFreeBet(bonus), isDepositBonus(bonus)]).toEqual([isBet, isDeposit])
})

test('a deposit bonus can be found while it waits to be claimed', () => {
  const data = [
    createBonus(1, { status: 'ReadyToBeClaimed' }),
    createBonus(2, { status: 'Waiting' }),
    createBonus(3, {}),
  ]
  const groups = toGroups({ data, isError: false, refetch: async () => {} }, bonusGroups, key => key)
  expect(groups.map(({ title, reads }) => [title, reads[0]?.data?.map(({ id }) => id)])).toEqual([
    ['activeTitle', [3]],
    ['pendingTitle', []],
    ['readyToBeClaimedTitle', [1]],
  ])
})
