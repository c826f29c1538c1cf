import type { Player } from '../players'
import { type Handlers, Refusal, refuseAs } from './call'
import { forPlayer } from './forPlayer'
import { takePage } from './query'

/** The bonus money in the balance is what the running bonus has left. */
function setBonusMoney(player: Player, amount: number) {
  const { balance } = player
  Object.assign(balance, { totalPromo: amount, grandTotal: balance.totalCash + amount })
  player.playthroughBonus = amount ? { isCashBalanceEligible: true } : null
}

export const bonuses: Handlers = {
  GetPlaythroughBonusOverview: forPlayer(({ player: { promotions } }) => ({
    activePlaythroughBonus: promotions.playthroughBonuses.find(({ status }) => status === 'Activated'),
    queuedPlaythroughBonuses: promotions.playthroughBonuses.filter(({ status }) => status === 'Queued'),
    availablePlaythroughBonuses: promotions.playthroughBonuses.filter(({ status }) => status === 'Available'),
  })),
  GetPlaythroughBonusHistory: forPlayer(({ player, query }) => {
    const over = player.promotions.playthroughBonuses.filter(
      ({ status }) => !['Activated', 'Queued', 'Available'].includes(status),
    )
    const { items, paging } = takePage(over, query.pageNumber, query.pageSize)
    return { items, pagingDetails: paging }
  }),
  ActivatePlaythroughBonus: forPlayer(({ player, path }) => {
    const { playthroughBonuses } = player.promotions
    const bonus = playthroughBonuses.find(({ id }) => id === Number(path.playthroughBonusId))
    if (bonus?.status !== 'Available' || playthroughBonuses.some(({ status }) => status === 'Activated'))
      return refuseAs('AnotherPlaythroughBonusAlreadyActive')
    bonus.status = 'Activated'
    // Its absence tells a running bonus from an available one.
    delete bonus.canBeActivated
    setBonusMoney(player, bonus.amount)
  }),
  CancelPlaythroughBonus: forPlayer(({ player, path }) => {
    const bonus = player.promotions.playthroughBonuses.find(({ id }) => id === Number(path.playthroughBonusId))
    if (!bonus) return new Refusal(404, { code: 404, message: 'No such bonus' })
    if (bonus.status === 'Activated') setBonusMoney(player, 0)
    bonus.status = 'Refused'
    delete bonus.canBeActivated
  }),
  GetClaimableDepositBonuses: forPlayer(({ player }) => ({ items: player.promotions.depositBonuses })),
  CancelDepositBonus: forPlayer(({ player: { promotions }, path }) => {
    promotions.depositBonuses = promotions.depositBonuses.filter(({ id }) => id !== Number(path.depositBonusId))
  }),
}
