import type { ClaimableDepositBonus } from '@/store/operations/bonuses'

/** What a deposit earns with a bonus, up to the bonus's own maximum. */
export const getBonusAmount = ({ percentage, limit }: ClaimableDepositBonus, deposit?: number) =>
  deposit === undefined ? undefined : Math.min((deposit * percentage) / 100, limit)

/** Whether a deposit is too low to earn anything. */
export const isBelowMinimum = ({ minimalValidDeposit = 0 }: ClaimableDepositBonus, deposit?: number) =>
  deposit !== undefined && deposit < minimalValidDeposit
