import { changeLimit, getLimit, listChanges } from '../limits'
import type { Handlers } from './call'
import { forPlayer } from './forPlayer'
import { takePage } from './query'

export const loginSessionLimits: Handlers = {
  GetActiveLoginSessionLimits: forPlayer(({ player }) => ({
    daily: getLimit(player, 'LoginSessionLimit', 'Daily'),
    weekly: getLimit(player, 'LoginSessionLimit', 'Weekly'),
    monthly: getLimit(player, 'LoginSessionLimit', 'Monthly'),
  })),
  GetLoginSessionLimitUpdateRequestsByState: forPlayer(({ player, query }) => {
    const { items, paging } = takePage(listChanges(player, 'LoginSessionLimit'), query.currentPage, query.pageSize)
    return { loginSessionLimitUpdateRequests: items, pagingDetails: paging }
  }),
  RequestLoginSessionLimitUpdate: forPlayer(({ player, body }) => changeLimit(player, 'LoginSessionLimit', body)),
}
