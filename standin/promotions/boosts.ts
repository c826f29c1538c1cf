import type { BoostOverviewEntry, BoostUserState } from '@/store/operations/boosts'
import type { EBoostStatus, EBoostType, EContentType } from '../../src/base/enums'
import { DAY, HOUR, images, inSeconds, MINUTE, texts } from './parts'

/** A boost with its status, which the back end knows by the list that it is in. */
export type PlayerBoost = Omit<BoostOverviewEntry, 'boostUserState'> & {
  status: EBoostStatus
  boostUserState: BoostUserState & { id: number }
}

/** The app knows one type by name and takes what the operator calls the others. */
type Type = EBoostType | 'HappyHour' | 'ClubReward'

type Seed = Partial<Omit<PlayerBoost, 'boostType' | 'boostUserState'>> & {
  drawnAs?: string
  boostType?: Type
  contentType?: EContentType
  state?: BoostUserState
}

function boost(
  id: number,
  status: EBoostStatus,
  name: string,
  { drawnAs = name, boostType = 'SelfActivated', contentType = 'Games', state, ...more }: Seed,
): PlayerBoost {
  return {
    id,
    status,
    name,
    translatableName: texts(name),
    boostType: boostType as EBoostType,
    contentFilter: { id: 1, contentType, ...(contentType === 'Sports' && { minimumOdds: 1.5 }) },
    duration: DAY,
    maxPayout: 50,
    factor: 0.25,
    payoutType: 'Cash',
    images: images(drawnAs),
    optIn: false,
    ...more,
    boostUserState: { id: id + 1000, canParticipate: true, payout: 0, userMaxPayout: more.maxPayout ?? 50, ...state },
  }
}

const freeSpins = {
  maxPayoutReachedAction: 'FreeSpins',
  maxPayoutReachedActionNameTranslations: texts('10 free spins on Ruby Express', '10 free spins op Ruby Express'),
}

const current = () => [
  boost(1, 'Active', 'Thunder Hours', {
    boostType: 'HappyHour',
    drawnAs: 'Thunder',
    factor: 0.5,
    minimumMultiplier: 5,
    optIn: true,
    startDate: inSeconds(-3 * HOUR),
    endDate: inSeconds(4 * HOUR + 12 * MINUTE),
    state: { payout: 31, isEarlyPayoutEnabled: true, ...freeSpins },
  }),
  boost(2, 'Active', 'Jungle Weekend', {
    boostType: 'HappyHour',
    drawnAs: 'Jungle',
    maxPayout: 100,
    minimumWinAmount: 1,
    startDate: inSeconds(-HOUR),
    endDate: inSeconds(2 * DAY + 3 * HOUR),
  }),
  boost(3, 'Active', 'Golden Crown', {
    boostType: 'ClubReward',
    drawnAs: 'Crown',
    factor: 1,
    maxPayout: 250,
    startDate: inSeconds(-DAY),
    endDate: inSeconds(5 * DAY),
    globalBoostLoyaltySettings: { minimumLoyaltyRank: 'Gold' },
    state: { canParticipate: false, cannotParticipateReason: 'BelowMinimumLoyaltyRank' },
  }),
  boost(4, 'Unclaimed', 'Moon Boost', {
    factor: 0.3,
    minimumMultiplier: 2,
    state: { expiryDate: inSeconds(HOUR + 25 * MINUTE), ...freeSpins },
  }),
  boost(5, 'Unclaimed', 'Treasure Boost', {
    factor: 0.4,
    maxPayout: 75,
    payoutType: 'Voucher',
    voucherDuration: 30 * DAY,
    state: { expiryDate: inSeconds(3 * DAY) },
  }),
  boost(6, 'Scheduled', 'Phoenix Friday', {
    boostType: 'HappyHour',
    drawnAs: 'Phoenix',
    factor: 0.75,
    startDate: inSeconds(DAY + 5 * HOUR),
    endDate: inSeconds(2 * DAY + 5 * HOUR),
  }),
  boost(7, 'Scheduled', 'Midnight Rocket', {
    boostType: 'HappyHour',
    drawnAs: 'Rocket',
    duration: 2 * HOUR,
    startDate: inSeconds(7 * HOUR),
    endDate: inSeconds(9 * HOUR),
  }),
  boost(8, 'Active', 'Derby Boost', {
    contentType: 'Sports',
    boostType: 'HappyHour',
    drawnAs: 'Penalty',
    optIn: true,
    startDate: inSeconds(-2 * HOUR),
    endDate: inSeconds(20 * HOUR),
    state: { payout: 12.5 },
  }),
  boost(9, 'Unclaimed', 'Penalty Boost', { contentType: 'Sports', state: { expiryDate: inSeconds(2 * DAY) } }),
]

const names = ['Thunder', 'Moon', 'Crown', 'Ruby', 'Rocket', 'Lucky', 'Koi', 'Pirate', 'Phoenix', 'Opal', 'Treasure']

/** One for each of the last weeks, the newest first; the first two still wait for their payout. */
const finished = () =>
  Array.from({ length: 45 }, (_, week) => {
    const endedAt = inSeconds(-week * 7 * DAY - 5 * HOUR)
    const hasBeenPaidOut = week > 1
    return boost(100 + week, 'Finished', `${names[week % names.length]} Boost`, {
      factor: [0.25, 0.5, 0.1, 1][week % 4],
      payoutType: (['Cash', 'Voucher', 'Cash', 'Bonus'] as const)[week % 4],
      startDate: endedAt - DAY,
      endDate: endedAt,
      state: {
        payout: ((week * 37) % 50) + 0.5,
        hasBeenPaidOut,
        payoutDate: hasBeenPaidOut ? endedAt + HOUR : undefined,
      },
    })
  })

export const createBoosts = () => [...current(), ...finished()]

/** One boost that players activate themselves runs at a time, for games and for sports. */
export const isBlocked = (boosts: PlayerBoost[], { boostType, contentFilter }: PlayerBoost) =>
  boosts.some(
    other =>
      other.status === 'Active' &&
      other.boostType === boostType &&
      other.contentFilter?.contentType === contentFilter?.contentType,
  )
