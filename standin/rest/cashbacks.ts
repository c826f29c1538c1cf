import { isBlocked } from '../promotions/cashbacks'
import { DAY, inSeconds } from '../promotions/parts'
import { type Handlers, refuseAs } from './call'
import { forPlayer } from './forPlayer'
import { takePage } from './query'

export const cashbacks: Handlers = {
  GetCashbacksOverview: forPlayer(({ player, query: { status, contentType, currentPage, pageSize } }) => {
    const all = player.promotions.cashbacks
    const found = all.filter(
      cashback =>
        (!status || cashback.status === status) &&
        (!contentType || cashback.contentFilter?.contentType === contentType),
    )
    const { items, paging } = takePage(found, currentPage, pageSize, 100)
    return {
      cashbacksOverview: items.map(cashback => {
        if (cashback.status !== 'Unclaimed') return cashback
        // Whether one can be activated depends on those that run.
        const isFree = !isBlocked(all, cashback)
        const notActivatableReason = isFree ? 'none' : 'activeCashbackSameType'
        return { canBeActivated: isFree, notActivatableReason, ...cashback }
      }),
      lastUpdatedTimestamp: inSeconds(0),
      paging,
    }
  }),
  ActivateCashback: forPlayer(({ player: { promotions }, path }) => {
    const cashback = promotions.cashbacks.find(({ id }) => id === Number(path.cashbackUserStateId))
    if (!cashback) return refuseAs('CashbackDoesNotExist')
    if (cashback.status !== 'Unclaimed') return refuseAs('CashbackAlreadyActivated')
    if (isBlocked(promotions.cashbacks, cashback)) return refuseAs('ActiveCashbackSameType')
    const startDate = inSeconds(0)
    const endDate = startDate + (cashback.duration ?? DAY)
    Object.assign(cashback, { status: 'Active', startDate, endDate, isCancellable: true })
  }),
  CancelCashback: forPlayer(({ player: { promotions }, path }) => {
    promotions.cashbacks = promotions.cashbacks.filter(({ id }) => id !== Number(path.cashbackUserStateId))
  }),
}
