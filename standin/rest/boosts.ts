import type { BoostsOverview } from '@/store/records/boosts'
import type { PlayerBoost } from '../promotions'
import { type Handlers, refuseAs } from './call'
import { forPlayer } from './forPlayer'
import { takePage, toList } from './query'

const toOverview = (boosts: PlayerBoost[], page?: unknown, size?: unknown): BoostsOverview => {
  const { items, paging } = takePage(boosts, page, size, 100)
  return { boostsOverview: items, lastUpdatedTimestamp: Math.floor(Date.now() / 1000), paging }
}

export const boosts: Handlers = {
  GetBoostsOverviewV2: forPlayer(({ player, query: { status, contentType, currentPage, pageSize } }) => {
    const found = player.promotions.boosts.filter(
      boost =>
        (!status || boost.status === status) && (!contentType || boost.contentFilter.contentType === contentType),
    )
    return toOverview(found, currentPage, pageSize)
  }),
  GetBoosts: forPlayer(({ player, query }) =>
    toOverview(
      player.promotions.boosts.filter(({ boostUserState }) => toList(query.ids).includes(String(boostUserState.id))),
    ),
  ),
  ActivateBoost: forPlayer(({ player: { promotions }, path }) => {
    const boost = promotions.boosts.find(({ boostUserState }) => boostUserState.id === Number(path.boostId))
    if (boost?.status !== 'Unclaimed') return refuseAs('BoostAlreadyActivated')
    boost.status = 'Active'
    Object.assign(boost.boostUserState, { canBeActivated: false, isCancellable: true })
  }),
  CancelBoost: forPlayer(({ player: { promotions }, path }) => {
    promotions.boosts = promotions.boosts.filter(({ boostUserState }) => boostUserState.id !== Number(path.boostId))
  }),
  OptInOutForOptInItem: forPlayer(({ player, path, body }) => {
    const boost = player.promotions.boosts.find(({ id }) => id === Number(path.itemId))
    if (!boost) return refuseAs('IndividualOptInItemNotFound')
    boost.optIn = body.optIn
  }),
}
