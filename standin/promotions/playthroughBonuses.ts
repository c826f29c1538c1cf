import type { ClaimableDepositBonus, PlaythroughBonusEntry } from '@/store/records/bonuses'
import { DAY, images, inSeconds, texts } from './parts'

const playthroughBonus = (id: number, name: string, more: Partial<PlaythroughBonusEntry>): PlaythroughBonusEntry => ({
  id,
  name,
  status: 'Available',
  amount: 20,
  balance: 20,
  playthrough: 35,
  currentPlaythroughAmount: 0,
  targetPlaythroughAmount: 700,
  maxPayout: 200,
  images: images(name),
  expiryDate: inSeconds(6 * DAY),
  ...more,
})

/** A player with bonus money has an active bonus. */
export const createPlaythroughBonuses = (bonusMoney: number) => [
  ...(bonusMoney
    ? [
        playthroughBonus(61, 'Treasure Bonus', {
          status: 'Activated',
          balance: bonusMoney,
          currentPlaythroughAmount: 182,
          activatedOn: inSeconds(-DAY),
        }),
      ]
    : []),
  playthroughBonus(62, 'Rocket Bonus', { canBeActivated: !bonusMoney, notActivatableReason: 'none' }),
  playthroughBonus(63, 'Crown Bonus', { status: 'Completed', balance: 0, currentPlaythroughAmount: 700 }),
]

const depositBonus = (id: number, name: string, percentage: number, limit: number): ClaimableDepositBonus => ({
  id,
  name,
  contentType: 'All',
  percentage,
  limit,
  playthrough: 35,
  minimalValidDeposit: 10,
  expiryDate: inSeconds(4 * DAY),
  images: images(name),
  scalingFactor: { description: texts('All slots', 'Alle slots') },
})

export const createDepositBonuses = () => [
  depositBonus(81, 'Lucky Deposit', 50, 100),
  depositBonus(82, 'Crystal Deposit', 100, 25),
]
