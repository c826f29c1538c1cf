import { capitalize } from '../../src/base/format/capitalize'
import { activate, getActivation, setBonusMoney } from '../promotions/playthroughBonuses'
import { type Handlers, Refusal, refuseAs } from './call'
import { forPlayer } from './forPlayer'
import { takePage } from './query'

export const bonuses: Handlers = {
  GetPlaythroughBonusOverview: forPlayer(({ player: { promotions } }) => {
    const all = promotions.playthroughBonuses
    return {
      activePlaythroughBonus: all.find(({ status }) => status === 'Activated'),
      queuedPlaythroughBonuses: all.filter(({ status }) => status === 'Queued'),
      availablePlaythroughBonuses: all
        .filter(({ status }) => status === 'Available')
        .map(bonus => ({ ...bonus, ...getActivation(all, bonus) })),
    }
  }),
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
    if (!bonus) return refuseAs('EBonusNotFound')
    if (bonus.status !== 'Available') return refuseAs('EInvalidStatus')
    const { canBeActivated, notActivatableReason } = getActivation(playthroughBonuses, bonus)
    if (!canBeActivated) return refuseAs(`E${capitalize(notActivatableReason)}`)
    activate(player, bonus)
  }),
  /** The next bonus of the queue takes the place of a running one. */
  CancelPlaythroughBonus: forPlayer(({ player, path }) => {
    const { playthroughBonuses } = player.promotions
    const bonus = playthroughBonuses.find(({ id }) => id === Number(path.playthroughBonusId))
    if (!bonus) return new Refusal(404, { code: 404, message: 'No such bonus' })
    const wasActive = bonus.status === 'Activated'
    bonus.status = 'Refused'
    if (!wasActive) return
    setBonusMoney(player, 0)
    const next = playthroughBonuses.find(({ status }) => status === 'Queued')
    if (next) activate(player, next)
  }),
  GetClaimableDepositBonuses: forPlayer(({ player }) => ({ items: player.promotions.depositBonuses })),
  CancelDepositBonus: forPlayer(({ player: { promotions }, path }) => {
    promotions.depositBonuses = promotions.depositBonuses.filter(({ id }) => id !== Number(path.depositBonusId))
  }),
}
