import type { BoostsOverview } from '@/store/operations/boosts'
import type { PlayerBoost } from '../promotions'
import { isBlocked } from '../promotions/boosts'
import { DAY, inSeconds } from '../promotions/parts'
import { type Handlers, refuseAs } from './call'
import { forPlayer } from './forPlayer'
import { takePage, toList } from './query'

function toOverview(boosts: PlayerBoost[], page?: unknown, size?: unknown): BoostsOverview {
  const { items, paging } = takePage(boosts, page, size, 100)
  return { boostsOverview: items, lastUpdatedTimestamp: inSeconds(0), paging }
}

/** Whether a waiting boost can be activated depends on those that run. */
function judge(boost: PlayerBoost, all: PlayerBoost[]): PlayerBoost {
  if (boost.status !== 'Unclaimed') return boost
  const isFree = !isBlocked(all, boost)
  const notActivatableReason = isFree ? 'none' : 'activeBoostSameType'
  return { ...boost, boostUserState: { canBeActivated: isFree, notActivatableReason, ...boost.boostUserState } }
}

export const boosts: Handlers = {
  GetBoostsOverviewV2: forPlayer(({ player, query: { status, contentType, currentPage, pageSize } }) => {
    const all = player.promotions.boosts
    const found = all.filter(
      boost =>
        (!status || boost.status === status) && (!contentType || boost.contentFilter?.contentType === contentType),
    )
    return toOverview(
      found.map(boost => judge(boost, all)),
      currentPage,
      pageSize,
    )
  }),
  GetBoosts: forPlayer(({ player, query }) =>
    toOverview(
      player.promotions.boosts.filter(({ boostUserState }) => toList(query.ids).includes(String(boostUserState.id))),
    ),
  ),
  ActivateBoost: forPlayer(({ player: { promotions }, path }) => {
    const boost = promotions.boosts.find(({ boostUserState }) => boostUserState.id === Number(path.boostId))
    if (!boost) return refuseAs('BoostDoesNotExist')
    if (boost.status !== 'Unclaimed') return refuseAs('BoostAlreadyActivated')
    if (isBlocked(promotions.boosts, boost)) return refuseAs('ActiveBoostSameType')
    const { duration = DAY, boostUserState } = boost
    Object.assign(boost, { status: 'Active', startDate: inSeconds(0), endDate: inSeconds(duration) })
    boostUserState.isCancellable = true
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
