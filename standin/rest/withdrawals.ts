import { cancelPromotions, describeLostPromotions } from '../lostPromotions'
import {
  cancelWithdrawal,
  findWithdrawalFault,
  hasMaximumPending,
  listWithdrawalMethods,
  startWithdrawal,
} from '../withdrawals'
import { type Handlers, Refusal, refuseAs } from './call'
import { forPlayer } from './forPlayer'
import { takePage } from './query'

export const withdrawals: Handlers = {
  GetWithdrawalInfoV2: forPlayer(({ player }) => ({
    withdrawalMethods: listWithdrawalMethods(player),
    emailNeedsVerification: player.startup.allowedGames?.reasonsNotAllowedToPlay?.includes('EmailNotVerified'),
    maxPendingWithdrawalsReached: hasMaximumPending(player),
  })),
  StartWithdrawalV2: forPlayer(({ player, world, body }) => {
    const errorReason = findWithdrawalFault(player, body)
    if (errorReason) return new Refusal(400, { code: 400, message: 'Bad request', errorReason })
    startWithdrawal(player, body)
    if (world.settings.features.paymentSettings?.cancelPromotionsOnWithdrawalEnabled) cancelPromotions(player)
    return { newBalance: player.balance }
  }),
  GetPendingWithdrawals: forPlayer(({ player, query }) => {
    const { items, paging } = takePage(player.withdrawals.pending, query.pageNumber, query.pageSize)
    return { data: items, paging }
  }),
  CancelWithdrawal: forPlayer(({ player, path }) =>
    cancelWithdrawal(player, path.source, path.withdrawalId) ? undefined : refuseAs('WithdrawalNotFound'),
  ),
  GetPromotionsCancelledOnWithdrawal: forPlayer(({ player, world }) => describeLostPromotions(world, player)),
  GetCasinos: forPlayer(({ world }) => {
    const { company } = world.settings
    return [
      { casinoId: 'harbour', name: `${company?.name} Grand Casino` },
      { casinoId: 'station', name: `${company?.name} Casino Station` },
    ]
  }),
}
