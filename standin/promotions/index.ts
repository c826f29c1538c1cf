import type { CashbackOverviewEntry } from '@/store/operations/cashbacks'
import type { PromotionCounts } from '@/store/operations/promotions'
import type { EContentType } from '../../src/base/enums'
import { countBoosterPacks } from '../boosterPacks'
import { countMissions } from '../missions'
import type { Player } from '../players'
import { createBoosts, type PlayerBoost } from './boosts'
import { createBundles } from './bundles'
import { createCashbacks } from './cashbacks'
import { createFreeSpins } from './freeSpins'
import { createLoyalty } from './loyalty'
import { createDepositBonuses, createPlaythroughBonuses } from './playthroughBonuses'
import { createBoostedAccounts, createSportsBonuses } from './sports'
import { createVouchers } from './vouchers'

export type { PlayerBoost } from './boosts'
export type { PlayerFreeSpins } from './freeSpins'

/** Everything that promotions have given a player; one with bonus money has an active playthrough bonus. */
export const createPromotionsState = (bonusMoney = 0) => ({
  boosts: createBoosts(),
  cashbacks: createCashbacks(),
  freeSpins: createFreeSpins(),
  playthroughBonuses: createPlaythroughBonuses(bonusMoney),
  depositBonuses: createDepositBonuses(),
  sportsBonuses: createSportsBonuses(),
  boostedAccounts: createBoostedAccounts(),
  vouchers: createVouchers(),
  bundles: createBundles(),
  loyalty: createLoyalty(),
})
export type PromotionsState = ReturnType<typeof createPromotionsState>

export function countPromotions({ promotions: state, boosterPacks, missions }: Player): PromotionCounts {
  const count = <Item>(items: Item[], isCounted: (item: Item) => boolean) => items.filter(isCounted).length
  const unclaimed = (items: (PlayerBoost | CashbackOverviewEntry)[], type?: EContentType) =>
    count(
      items,
      ({ status, contentFilter }) => status === 'Unclaimed' && (!type || contentFilter?.contentType === type),
    )
  return {
    unusedSelfActivatedBoostCount: unclaimed(state.boosts),
    unusedSelfActivatedBoostGamesCount: unclaimed(state.boosts, 'Games'),
    unusedSelfActivatedBoostSportsCount: unclaimed(state.boosts, 'Sports'),
    unclaimedCashbackCount: unclaimed(state.cashbacks),
    unclaimedCashbackGamesCount: unclaimed(state.cashbacks, 'Games'),
    unclaimedCashbackSportsCount: unclaimed(state.cashbacks, 'Sports'),
    claimableSportBonusesCount: count(state.sportsBonuses, ({ status }) => status === 'ReadyToBeClaimed'),
    claimableSportBoostedAccountsCount: count(state.boostedAccounts, ({ status }) => status === 'ReadyToBeClaimed'),
    availablePlaythroughBonusesCount: count(state.playthroughBonuses, ({ status }) => status === 'Available'),
    activePlaythroughBonusCount: count(state.playthroughBonuses, ({ status }) => status === 'Activated'),
    freeSpinsBatchesLeft: count(state.freeSpins, ({ currentWinnings }) => currentWinnings === undefined),
    unusedVoucherCount: count(state.vouchers, ({ status }) => status === 'Available'),
    claimableActionBundlesCount: state.bundles.length,
    boosterPackMissionsLeft: countMissions(missions),
    boosterPacksLeft: countBoosterPacks(boosterPacks),
    claimableDepositBonusesCount: state.depositBonuses.length,
  }
}
