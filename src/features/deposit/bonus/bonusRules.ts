import type { ClaimableDepositBonus } from '@/store/operations/bonuses'

/** Whether a deposit is too low to earn anything. */
export const isBelowMinimum = ({ minimalValidDeposit = 0 }: ClaimableDepositBonus, deposit?: number) =>
  deposit !== undefined && deposit < minimalValidDeposit

/** What a deposit earns with a bonus, up to the bonus's own maximum. */
export const getBonusAmount = (bonus: ClaimableDepositBonus, deposit?: number) =>
  deposit === undefined || isBelowMinimum(bonus, deposit)
    ? undefined
    : Math.min((deposit * bonus.percentage) / 100, bonus.limit)
