import type { EActionSubType } from '@/store/enums'
import { addCash } from '../addCash'
import type { Player } from '../players'
import { createBoosts } from './boosts'
import { createFreeSpins } from './freeSpins'
import { createSportsBonuses } from './sports'
import { createVouchers } from './vouchers'

let lastId = 1000

const rewards: Partial<Record<EActionSubType, (player: Player, id: number) => unknown>> = {
  AwardFreeCash: player => addCash(player, 5),
  AwardVaultTokens: ({ balance }) => (balance.promoTokens = (balance.promoTokens ?? 0) + 5),
  AwardFreeSpins: ({ promotions }, id) => promotions.freeSpins.unshift({ ...createFreeSpins()[0]!, id }),
  AwardVoucher: ({ promotions }, voucherId) =>
    promotions.vouchers.unshift({ ...createVouchers()[0]!, voucherId, code: `CHEST${voucherId}GIFT` }),
  AwardBoost({ promotions }, id) {
    const waiting = createBoosts().find(({ status }) => status === 'Unclaimed')!
    promotions.boosts.unshift({ ...waiting, id, boostUserState: { ...waiting.boostUserState, id } })
  },
  AwardClaimableSportBonus: ({ promotions }, id) =>
    promotions.sportsBonuses.unshift({ ...createSportsBonuses()[0]!, id, status: 'ReadyToBeClaimed' }),
}

/** A claimed reward is there at once, where the player looks for its kind. */
export const giveReward = (player: Player, subType: EActionSubType) => rewards[subType]?.(player, ++lastId)
