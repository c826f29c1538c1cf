import { type Handlers, refuseAs } from './call'
import { forPlayer } from './forPlayer'
import { takePage } from './query'

export const cashbacks: Handlers = {
  GetCashbacksOverview: forPlayer(({ player, query: { status, contentType, currentPage, pageSize } }) => {
    const found = player.promotions.cashbacks.filter(
      cashback =>
        (!status || cashback.status === status) && (!contentType || cashback.contentFilter.contentType === contentType),
    )
    const { items, paging } = takePage(found, currentPage, pageSize, 100)
    return { cashbacksOverview: items, lastUpdatedTimestamp: Math.floor(Date.now() / 1000), paging }
  }),
  ActivateCashback: forPlayer(({ player, path }) => {
    const cashback = player.promotions.cashbacks.find(({ id }) => id === Number(path.cashbackUserStateId))
    if (cashback?.status !== 'Unclaimed') return refuseAs('CashbackAlreadyActivated')
    Object.assign(cashback, { status: 'Active', canBeActivated: false, isCancellable: true })
  }),
  CancelCashback: forPlayer(({ player: { promotions }, path }) => {
    promotions.cashbacks = promotions.cashbacks.filter(({ id }) => id !== Number(path.cashbackUserStateId))
  }),
}
