import type { CashbackOverviewEntry } from '@/store/operations/cashbacks'
import type { ECashbackStatus } from '../../src/base/enums'
import { DAY, HOUR, inSeconds, MINUTE, picture, texts } from './parts'

type Name = [EN: string, NL: string]

function cashback(
  id: number,
  status: ECashbackStatus,
  name: Name,
  drawnAs: string,
  more: Partial<CashbackOverviewEntry> = {},
): CashbackOverviewEntry {
  const { imageSourcePath } = picture(drawnAs)
  return {
    id,
    status,
    cashbackType: 'SelfActivated',
    translatableName: texts(...name),
    contentFilter: { id: 2, contentType: 'Games', description: texts('All games', 'Alle spellen') },
    cashbackPercentage: 10,
    payoutType: 'Cash',
    maxPayout: 100,
    accruedAmount: 0,
    duration: 2 * DAY,
    isCancellable: status === 'Active',
    images: [
      { type: 'CashbackImage', imageSourcePath },
      { type: 'PromotionThumbnailImage', imageSourcePath },
    ],
    ...more,
  }
}

const sports = {
  contentFilter: {
    id: 3,
    contentType: 'Sports' as const,
    description: texts('All sport events', 'Alle sportwedstrijden'),
  },
}

const current = () => [
  cashback(21, 'Unclaimed', ['Sunday cashback', 'Zondagse cashback'], 'Lucky', {
    expiryDate: inSeconds(9 * HOUR + 40 * MINUTE),
  }),
  cashback(22, 'Unclaimed', ['Safe harbour', 'Veilige haven'], 'Pirate', {
    cashbackType: 'GuaranteedReturn',
    guaranteedRtp: 92.5,
    winGracePeriod: 2 * DAY,
    payoutType: 'Voucher',
    voucherDuration: 14 * DAY,
    maxPayout: 50,
    expiryDate: inSeconds(3 * DAY),
  }),
  cashback(23, 'Active', ['Harvest cashback', 'Oogstcashback'], 'Harvest', {
    cashbackType: 'Weekly',
    accruedAmount: 17.4,
    startDate: inSeconds(-DAY),
    endDate: inSeconds(DAY + 6 * HOUR),
    maxPayoutReachedAction: 'FreeSpins',
    maxPayoutReachedActionNameTranslations: texts('20 free spins'),
  }),
  cashback(24, 'Active', ['Zents for play', 'Zents voor je spel'], 'Coin', {
    cashbackType: 'Weekly',
    payoutType: 'LoyaltySpendablePoints',
    cashbackPercentage: 5,
    maxPayout: undefined,
    accruedAmount: 145,
    startDate: inSeconds(-2 * DAY),
    endDate: inSeconds(3 * HOUR),
    isCancellable: false,
  }),
  cashback(25, 'AwaitingWin', ['Diamond return', 'Diamanten terugkeer'], 'Diamond', {
    cashbackType: 'GuaranteedReturn',
    guaranteedRtp: 95,
    winGracePeriod: DAY,
    accruedAmount: 24.8,
    winDeadline: inSeconds(11 * HOUR),
  }),
  cashback(26, 'Scheduled', ['New year cashback', 'Nieuwjaarscashback'], 'Fortune', {
    cashbackType: 'Weekly',
    cashbackPercentage: 15,
    startDate: inSeconds(2 * DAY + 4 * HOUR),
    endDate: inSeconds(4 * DAY),
  }),
  cashback(27, 'Unclaimed', ['Stadium cashback', 'Stadioncashback'], 'Penalty', {
    ...sports,
    expiryDate: inSeconds(2 * DAY),
  }),
  cashback(28, 'Active', ['Derby cashback', 'Derbycashback'], 'Penalty derby', {
    ...sports,
    cashbackType: 'Weekly',
    accruedAmount: 3.2,
    startDate: inSeconds(-HOUR),
    endDate: inSeconds(DAY),
  }),
]

const past: [...Name, drawnAs: string][] = [
  ['Sunday cashback', 'Zondagse cashback', 'Lucky'],
  ['Moonlight cashback', 'Maanlichtcashback', 'Moon'],
  ['Treasure return', 'Schatten terug', 'Treasure'],
  ['Zents for play', 'Zents voor je spel', 'Coin'],
  ['Phoenix cashback', 'Fenikscashback', 'Phoenix'],
]

/** One for each of the last weeks, the newest first. */
const finished = () =>
  Array.from({ length: 45 }, (_, week) => {
    const [english, dutch, drawnAs] = past[week % past.length]!
    const endDate = inSeconds(-week * 7 * DAY - 8 * HOUR)
    const hasBeenPaidOut = week > 0
    return cashback(200 + week, 'Finished', [english, dutch], drawnAs, {
      payoutType: (['Cash', 'Cash', 'Voucher', 'LoyaltySpendablePoints', 'Bonus'] as const)[week % 5],
      voucherDuration: 30 * DAY,
      accruedAmount: ((week * 23) % 90) + 0.4,
      startDate: endDate - 2 * DAY,
      endDate,
      hasBeenPaidOut,
      payoutDate: hasBeenPaidOut ? endDate + HOUR : undefined,
    })
  })

export const createCashbacks = () => [...current(), ...finished()]

/** Only one cashback of a type runs at a time, for games and for sports. */
export const isBlocked = (cashbacks: CashbackOverviewEntry[], { cashbackType, contentFilter }: CashbackOverviewEntry) =>
  cashbacks.some(
    other =>
      (other.status === 'Active' || other.status === 'AwaitingWin') &&
      other.cashbackType === cashbackType &&
      other.contentFilter?.contentType === contentFilter?.contentType,
  )
