import type { Player } from '../players'
import { giveReward } from '../promotions/giveReward'
import { type Handlers, refuseAs } from './call'
import { forPlayer } from './forPlayer'
import { takePage } from './query'

const drop = ({ promotions }: Player, bundleId: string) => {
  promotions.bundles = promotions.bundles.filter(({ id }) => id !== Number(bundleId))
}

export const actionBundles: Handlers = {
  GetActionBundlesOverview: forPlayer(({ player, query: { type, pageSize } }) => {
    // Nobody here has just registered.
    const { items, paging } = takePage(type === 'Registration' ? [] : player.promotions.bundles, 0, pageSize, 100)
    return { actionBundlesOverview: items, paging }
  }),
  ClaimActionBundle: forPlayer(({ player, path, body: { ids } }) => {
    const bundle = player.promotions.bundles.find(({ id }) => id === Number(path.bundleId))?.actionBundle
    if (!bundle) return refuseAs('ActionBundleUserStateNotFound')
    const chosen = (bundle.actions ?? []).filter(({ actionId }) => ids.includes(actionId))
    if (chosen.length !== ids.length) return refuseAs('OneOrMoreInvalidActionId')
    if (!ids.length || ids.length > (bundle.maximumClaimableActions ?? 1)) return refuseAs('InvalidClaimedActionsCount')
    for (const subType of chosen.flatMap(({ actionSubTypes = [] }) => actionSubTypes)) giveReward(player, subType)
    drop(player, path.bundleId)
  }),
  CancelActionBundle: forPlayer(({ player, path }) => drop(player, path.bundleId)),
}
