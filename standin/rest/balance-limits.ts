import { changeLimit, getLimit, listChanges } from '../limits'
import type { Handlers } from './call'
import { forPlayer } from './forPlayer'
import { takePage } from './query'

export const balanceLimits: Handlers = {
  GetActiveBalanceLimitV2: forPlayer(({ player }) => ({
    ...getLimit(player, 'BalanceLimit'),
    currentValue: player.balance.grandTotal,
  })),
  GetBalanceLimitUpdateRequestsByState: forPlayer(({ player, query }) => {
    const { items, paging } = takePage(listChanges(player, 'BalanceLimit'), query.currentPage, query.pageSize)
    return { balanceLimitUpdateRequests: items, pagingDetails: paging }
  }),
  RequestBalanceLimitUpdate: forPlayer(({ player, body }) => changeLimit(player, 'BalanceLimit', body)),
}
