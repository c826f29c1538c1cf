import type { SportsBonusAccount, SportsBonusCampaign } from '@/store/operations/sports-bonus'
import type { SportsBoostedAccountEntry } from '@/store/operations/sports-boosted-account'
import { DAY, HOUR, images, inSeconds, MINUTE, texts } from './parts'

const sportsBonus = (
  id: number,
  name: string,
  drawnAs: string,
  {
    bonusCampaign,
    ...more
  }: Partial<Omit<SportsBonusAccount, 'bonusCampaign'>> & {
    bonusCampaign?: Partial<SportsBonusCampaign>
  } = {},
): SportsBonusAccount => ({
  id,
  status: 'Active',
  expirationDate: inSeconds(3 * DAY),
  images: images(drawnAs),
  initialBalance: 5,
  minimumOdds: 1.5,
  isCancellable: false,
  bonusCampaign: { name, bonusType: 'FreeBet', isConditional: false, ...bonusCampaign },
  ...more,
})

export const createSportsBonuses = () => [
  sportsBonus(101, 'Penalty Night bet', 'Penalty', {
    status: 'ReadyToBeClaimed',
    expirationDate: inSeconds(5 * HOUR + 20 * MINUTE),
  }),
  sportsBonus(102, 'Derby bet', 'Penalty derby', { initialBalance: 10, isCancellable: true }),
  sportsBonus(103, 'Second chance', 'Lucky', {
    status: 'Waiting',
    initialBalance: 0,
    bonusCampaign: {
      bonusType: 'RiskFreeBet',
      isConditional: true,
      maxBonusAmount: 20,
      conditionHintMessage: texts(
        'Place your first bet on a cup match. If it loses, you get its stake back as a free bet.',
        'Zet je eerste weddenschap op een bekerwedstrijd. Verlies je, dan krijg je de inzet terug als gratis weddenschap.',
      ),
    },
  }),
  sportsBonus(104, 'Kick-off bonus', 'Thunder', {
    initialBalance: 25,
    isCancellable: true,
    bonusCampaign: { bonusType: 'FirstDeposit' },
  }),
  sportsBonus(105, 'Cup week bonus', 'Royal', {
    status: 'ReadyToBeClaimed',
    initialBalance: 15,
    expirationDate: inSeconds(2 * DAY),
    bonusCampaign: { bonusType: 'Deposit' },
  }),
]

const boostedAccount = (
  id: number,
  name: string,
  drawnAs: string,
  more: Partial<SportsBoostedAccountEntry> = {},
): SportsBoostedAccountEntry => ({
  id,
  name,
  description: texts('Higher winnings on one bet', 'Meer winst op één weddenschap'),
  images: images(drawnAs),
  status: 'ReadyToBeClaimed',
  expirationDate: inSeconds(2 * DAY),
  boostedPercentage: 15,
  maxStake: 10,
  ...more,
})

export const createBoostedAccounts = () => [
  boostedAccount(121, 'Striker odds', 'Penalty striker', { expirationDate: inSeconds(7 * HOUR + 5 * MINUTE) }),
  boostedAccount(122, 'Weekend odds', 'Rocket', { status: 'Awarded', boostedPercentage: 25, maxStake: 20 }),
  boostedAccount(123, 'Cup odds', 'Crown', { status: 'Used', boostedPercentage: 10 }),
]
