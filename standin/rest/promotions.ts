import { countPromotions } from '../promotions'
import type { Handlers } from './call'
import { forPlayer } from './forPlayer'
import { awardFreeSpins } from './free-spins'

export const promotions: Handlers = {
  GetPromotionCounts: forPlayer(({ player }) => countPromotions(player.promotions)),
  /** A withdrawal costs what is running; what waits stays. */
  GetPromotionsCancelledOnWithdrawal: forPlayer(({ player, world }) => {
    const { playthroughBonuses, freeSpins, boosts, cashbacks } = player.promotions
    const running = playthroughBonuses.filter(({ status }) => status === 'Activated')
    return {
      totalPotentialLoss: running.reduce((total, { balance }) => total + balance, 0),
      totalPotentialLoyaltySpendablePointsLoss: 0,
      playthroughBonuses: {
        items: running.map(({ id, name = '', amount, currentPlaythroughAmount }) => ({
          id,
          name,
          amount,
          currentPlaythroughAmount,
        })),
      },
      sportsBonuses: { items: [] },
      depositBonuses: { items: [] },
      freeSpins: {
        items: freeSpins
          .filter(award => award.status === 'Awarded' && award.currentWinnings === undefined)
          .map(award => awardFreeSpins(world, award)),
      },
      boosts: { items: boosts.filter(({ status }) => status === 'Active') },
      cashbacks: { items: cashbacks.filter(({ status }) => status === 'Active') },
      purchaseKeys: { items: [] },
      boosterPackMissions: { items: [] },
    }
  }),
}
