import { getLicenceRules } from '@/core/settings/licenceRules'
import type { ERegulator } from '@/store/enums'
import type { LoyaltyStatus } from '@/store/records/loyalty'

/** Dutch players see what is paid out by itself, unless a balance limit stops play instead and nothing is waiting. */
export const hasAutomaticWithdrawal = (regulator: ERegulator | undefined, isPlayBlocked: boolean, amount: number) =>
  getLicenceRules(regulator).hasAutomaticWithdrawal && (!isPlayBlocked || amount > 0)

/** How far the player is on the way to the next rank. */
export function getRankProgress({ rankLoyaltyCoins = 0, pointsToNextRank = 0 }: LoyaltyStatus) {
  const target = Number((rankLoyaltyCoins + pointsToNextRank).toFixed(2))
  return { label: `${Math.floor(rankLoyaltyCoins)}/${target}`, fraction: target ? rankLoyaltyCoins / target : 0 }
}
