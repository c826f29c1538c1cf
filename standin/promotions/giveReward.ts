import type { EActionSubType } from '../../src/base/enums'
import { addCash } from '../addCash'
import type { Player } from '../players'
import { createBoosts } from './boosts'
import { createCashbacks } from './cashbacks'
import { createFreeSpins } from './freeSpins'
import { texts } from './parts'
import { createSportsBonuses } from './sports'
import { createVouchers } from './vouchers'

let lastId = 1000

/** What may differ from the usual reward of its kind. */
export type Reward = { name?: string; amount?: number }

const rewards: Partial<Record<EActionSubType, (player: Player, id: number, reward: Reward) => unknown>> = {
  AwardFreeCash: (player, _, { amount = 5 }) => addCash(player, amount),
  AwardVaultTokens: ({ balance }, _, { amount = 5 }) => (balance.promoTokens = (balance.promoTokens ?? 0) + amount),
  AwardFreeSpins({ promotions }, id, { amount = 20 }) {
    const usual = createFreeSpins()[0]!
    promotions.freeSpins.unshift({ ...usual, id, numberOfSpinsAwarded: amount, totalValue: amount * 0.2 })
  },
  AwardVoucher: ({ promotions }, voucherId) =>
    promotions.vouchers.unshift({ ...createVouchers()[0]!, voucherId, code: `518830294471${voucherId}` }),
  AwardBoost({ promotions }, id, { name }) {
    const waiting = createBoosts().find(({ status }) => status === 'Unclaimed')!
    const translatableName = name ? texts(name) : waiting.translatableName
    promotions.boosts.unshift({ ...waiting, id, translatableName, boostUserState: { ...waiting.boostUserState, id } })
  },
  AwardCashback({ promotions }, id, { name }) {
    const waiting = createCashbacks()[0]!
    const translatableName = name ? texts(name) : waiting.translatableName
    promotions.cashbacks.unshift({ ...waiting, id, translatableName })
  },
  AwardClaimableSportBonus: ({ promotions }, id) =>
    promotions.sportsBonuses.unshift({ ...createSportsBonuses()[0]!, id, status: 'ReadyToBeClaimed' }),
}

/** A claimed reward is there at once, where the player looks for its kind. */
export const giveReward = (player: Player, subType: EActionSubType, reward: Reward = {}) =>
  rewards[subType]?.(player, ++lastId, reward)
