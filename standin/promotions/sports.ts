import type { SportsBonusAccount } from '@/store/records/sports-bonus'
import type { SportsBoostedAccountEntry } from '@/store/records/sports-boosted-account'
import { DAY, images, inSeconds, texts } from './parts'

const sportsBonus = (id: number, name: string, more: Partial<SportsBonusAccount>): SportsBonusAccount => ({
  id,
  status: 'Active',
  expirationDate: inSeconds(3 * DAY),
  images: images(name),
  initialBalance: 5,
  minimumOdds: 1.5,
  isCancellable: true,
  bonusCampaign: { name, bonusType: 'FreeBet', isConditional: false },
  ...more,
})

export const createSportsBonuses = () => [
  sportsBonus(101, 'Free bet', {}),
  sportsBonus(102, 'Risk-free bet', {
    status: 'ReadyToBeClaimed',
    bonusCampaign: { name: 'Risk-free bet', bonusType: 'RiskFreeBet', isConditional: false },
  }),
]

const boostedAccount = (id: number, name: string): SportsBoostedAccountEntry => ({
  id,
  name,
  description: texts('Counts for one bet', 'Telt voor één weddenschap'),
  images: images(name),
  status: 'ReadyToBeClaimed',
  expirationDate: inSeconds(2 * DAY),
  boostedPercentage: 15,
  maxStake: 10,
})

export const createBoostedAccounts = () => [boostedAccount(121, 'Penalty odds')]
