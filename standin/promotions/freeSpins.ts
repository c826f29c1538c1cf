import type { FreeSpinsAward } from '@/store/records/free-spins'
import { DAY, inSeconds } from './parts'

/** An award on one game of the catalogue; `currentWinnings` marks one that is over. */
export type PlayerFreeSpins = Omit<FreeSpinsAward, 'game'> & { gameId: number }

const freeSpins = (id: number, gameId: number, more: Partial<PlayerFreeSpins>): PlayerFreeSpins => ({
  id,
  gameId,
  freeSpinsType: 'FreeSpins',
  status: 'Awarded',
  numberOfSpinsAwarded: 20,
  numberOfSpinsUsed: 0,
  stakePerSpin: 0.2,
  totalValue: 4,
  expiryDate: inSeconds(5 * DAY),
  ...more,
})

export const createFreeSpins = () => [
  freeSpins(41, 1001, {}),
  freeSpins(42, 1009, { status: 'ReadyToBeClaimed', numberOfSpinsAwarded: 50 }),
  freeSpins(43, 1002, { numberOfSpinsUsed: 20, currentWinnings: 6.8, expiryDate: inSeconds(-DAY) }),
]
