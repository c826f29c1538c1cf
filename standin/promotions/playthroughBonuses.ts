import type { ClaimableDepositBonus, PlaythroughBonusEntry } from '@/store/operations/bonuses'
import type { EPlaythroughBonusStatus } from '../../src/base/enums'
import type { Player } from '../players'
import { DAY, HOUR, images, inSeconds, texts } from './parts'

const playthroughBonus = (
  id: number,
  name: string,
  { amount = 20, playthrough = 35, ...more }: Partial<PlaythroughBonusEntry>,
): PlaythroughBonusEntry => ({
  id,
  name,
  status: 'Available',
  amount,
  balance: amount,
  playthrough,
  currentPlaythroughAmount: 0,
  targetPlaythroughAmount: amount * playthrough,
  maxPayout: 200,
  images: images(name),
  expiryDate: inSeconds(6 * DAY),
  bonusContentFilter: { id: 2 },
  cashContentFilter: { id: 3 },
  ...more,
})

const inUse = (balance: number) => [
  playthroughBonus(61, 'Treasure Bonus', {
    status: 'Activated',
    balance,
    currentPlaythroughAmount: 182,
    activatedOn: inSeconds(-DAY),
    expiryDate: inSeconds(2 * DAY + 5 * HOUR),
  }),
  playthroughBonus(64, 'Phoenix Bonus', { status: 'Queued', amount: 10, playthrough: 20 }),
]

const outcomes: EPlaythroughBonusStatus[] = ['Completed', 'Expired', 'Depleted', 'Completed', 'Refused', 'Revoked']
const names = ['Crown', 'Moon', 'Pirate', 'Koi', 'Harvest', 'Ruby', 'Lucky']

/** One for each of the last fortnights, the newest first. */
const finished = () =>
  Array.from({ length: 28 }, (_, fortnight) => {
    const status = outcomes[fortnight % outcomes.length]!
    const amount = [10, 25, 5, 50][fortnight % 4]!
    return playthroughBonus(600 + fortnight, `${names[fortnight % names.length]} Bonus`, {
      status,
      amount,
      balance: 0,
      currentPlaythroughAmount: status === 'Completed' ? amount * 35 : amount * 4,
      expiryDate: inSeconds(-(fortnight * 14 + 3) * DAY),
    })
  })

/** A player with bonus money has an active bonus, and another that follows it. */
export const createPlaythroughBonuses = (bonusMoney: number) => [
  ...(bonusMoney ? inUse(bonusMoney) : []),
  playthroughBonus(62, 'Rocket Bonus', { expiryDate: inSeconds(9 * HOUR + 20 * 60) }),
  playthroughBonus(63, 'Diamond Bonus', { amount: 50, playthrough: 30, maxPayout: undefined, expiryDate: undefined }),
  ...finished(),
]

/** Bonuses are used one after the other, in the order in which they were given. */
export function getActivation(bonuses: PlaythroughBonusEntry[], { id }: PlaythroughBonusEntry) {
  const isOneActive = bonuses.some(({ status }) => status === 'Activated')
  const first = bonuses.find(({ status }) => status === 'Available')
  const reason = isOneActive ? 'anotherPlaythroughBonusAlreadyActive' : 'bonusIsNotTheFirstAvailable'
  const canBeActivated = !isOneActive && first?.id === id
  return { canBeActivated, notActivatableReason: canBeActivated ? 'none' : reason }
}

/** The bonus money in the balance is what the running bonus has left. */
export function setBonusMoney(player: Player, amount: number) {
  const { balance } = player
  Object.assign(balance, { totalPromo: amount, grandTotal: balance.totalCash + amount })
  player.playthroughBonus = amount ? { isCashBalanceEligible: true } : null
}

export function activate(player: Player, bonus: PlaythroughBonusEntry) {
  Object.assign(bonus, { status: 'Activated', activatedOn: inSeconds(0) })
  setBonusMoney(player, bonus.amount)
}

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

/** Turns the bonus that was chosen for a deposit into bonus money. It waits behind one that runs. */
export function creditDepositBonus(player: Player, bonusId: number | undefined, deposit: number) {
  const { promotions } = player
  const offer = promotions.depositBonuses.find(({ id }) => id === bonusId)
  if (!offer || deposit < (offer.minimalValidDeposit ?? 0)) return
  promotions.depositBonuses = promotions.depositBonuses.filter(other => other !== offer)

  const { id, name, playthrough, percentage, limit } = offer
  const amount = Math.min((deposit * percentage) / 100, limit)
  const bonus = playthroughBonus(id, name, { amount, playthrough, status: 'Queued' })
  const isOneActive = promotions.playthroughBonuses.some(({ status }) => status === 'Activated')
  promotions.playthroughBonuses.unshift(bonus)
  if (!isOneActive) activate(player, bonus)
}
