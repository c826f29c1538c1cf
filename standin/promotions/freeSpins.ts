import type { FreeSpinsAward } from '@/store/operations/free-spins'
import { DAY, HOUR, inSeconds } from './parts'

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

const current = () => [
  freeSpins(41, 1001, {}),
  freeSpins(43, 1053, { numberOfSpinsUsed: 8, expiryDate: inSeconds(11 * HOUR) }),
  freeSpins(42, 1026, { status: 'ReadyToBeClaimed', numberOfSpinsAwarded: 50, expiryDate: inSeconds(2 * DAY) }),
  freeSpins(44, 1041, {
    freeSpinsType: 'CountdownFreeSpins',
    numberOfSpinsAwarded: 0,
    countdownDurationInSeconds: 90,
    totalValue: undefined,
  }),
  freeSpins(45, 1016, {
    freeSpinsType: 'FlexibleFreeSpins',
    numberOfSpinsAwarded: 0,
    totalValue: 5,
    contentFilter: { id: 2 },
    expiryDate: undefined,
  }),
  freeSpins(46, 1055, {
    status: 'AwardAttempted',
    freeSpinsType: 'FreeChips',
    numberOfSpinsAwarded: 5,
    stakePerSpin: 1,
  }),
]

const slots = [1006, 1011, 1031, 1049, 1021, 1057, 1036]

/** One for each of the last weeks, the newest first. */
const finished = () =>
  Array.from({ length: 26 }, (_, week) => {
    const spins = [20, 10, 50, 5][week % 4]!
    return freeSpins(400 + week, slots[week % slots.length]!, {
      numberOfSpinsAwarded: spins,
      numberOfSpinsUsed: spins,
      currentWinnings: ((week * 17) % 40) / 2 + 0.8,
      expiryDate: inSeconds(-(week * 7 + 1) * DAY),
    })
  })

export const createFreeSpins = () => [...current(), ...finished()]
