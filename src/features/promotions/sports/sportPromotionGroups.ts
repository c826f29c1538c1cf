import type { ESportsBonusType } from '@/base/enums'
import { mapRead } from '@/core/reading/mapRead'
import type { Read } from '@/core/reading/Read'
import type { SportsBonusAccount } from '@/store/operations/sports-bonus'

// The statuses that are shown under each title. The key is that of the title's text. Other statuses are not shown.
export const freeBetGroups = {
  activeTitle: ['Active'],
  pendingTitle: ['Pending', 'Waiting'],
  deferredAwardTitle: ['DeferredAward'],
  readyToBeClaimedTitle: ['ReadyToBeClaimed'],
} as const
export const bonusGroups = {
  activeTitle: ['Active'],
  pendingTitle: ['Pending'],
  readyToBeClaimedTitle: ['ReadyToBeClaimed'],
} as const
export const boostedAccountGroups = {
  awardedTitle: ['Awarded'],
  pendingTitle: ['AwardAttempted', 'AwardFailed', 'Used'],
  readyToBeClaimedTitle: ['ReadyToBeClaimed'],
} as const

type Groups = Readonly<Record<string, readonly string[]>>

/** One read as the groups of a screen. */
export const toGroups = <Item extends { status: string }, Table extends Groups>(
  read: Read<readonly Item[]>,
  table: Table,
  getTitle: (key: keyof Table) => string,
) =>
  Object.entries(table).map(([key, statuses]) => ({
    title: getTitle(key),
    reads: [mapRead(read, items => items.filter(({ status }) => statuses.includes(status)))],
  }))

const isOfType = (types: readonly ESportsBonusType[]) => (bonus: SportsBonusAccount) =>
  !!bonus.bonusCampaign && types.includes(bonus.bonusCampaign.bonusType)
export const isFreeBet = isOfType(['FreeBet', 'RiskFreeBet'])
export const isDepositBonus = isOfType(['Deposit', 'FirstDeposit'])
