import type { ETxType } from '@/base/enums'
import { paged, read, write } from '@/store/operation'
import type { PagingDetails, UnixSeconds } from '@/store/records/common'

/** What an entry changed, in cash and bonus money, and the totals after it. */
type BalanceChange = {
  id: number
  balance: number
  totalBalance: number
  bonus: number
  totalBonus: number
  timestamp: UnixSeconds
}

export type TransactionHistoryItem = BalanceChange & {
  type: ETxType
}

export type GameplayActivityItem = BalanceChange & {
  txType?: ETxType
  gameName: string
  /** Without it the game cannot be opened. */
  internalGameId?: number
}

export type TransactionsHistoryPage = {
  data?: TransactionHistoryItem[]
  paging?: PagingDetails
}

export type GameplayActivityPage = {
  data?: GameplayActivityItem[]
  paging?: PagingDetails
}

/** The sums of a period; an absent one is 0. */
export type UserSummary = {
  initialBalance?: number
  finalBalance?: number
  totalDepositAmount?: number
  totalWithdrawalAmount?: number
  totalBetAmount?: number
  totalWinAmount?: number
  totalBonusAmount?: number
  net?: number
  totalLogins?: number
}

export type PeriodQuery = {
  /** The first second of the period. */
  startdate?: UnixSeconds
  /** The last millisecond of the period, divided by 1000. */
  enddate?: UnixSeconds
}

export const transactions = {
  GetTransactionsHistory: paged('/transactions/transactionshistory', 'pageNumber')
    .query<PeriodQuery & { pageSize?: number; pageNumber?: number }>()
    .answer<TransactionsHistoryPage>(),
  GetGameplayActivityHistory: paged('/transactions/gameplay/activity', 'pageNumber')
    .query<PeriodQuery & { pageSize?: number; pageNumber?: number }>()
    .answer<GameplayActivityPage>(),
  GetUserSummary: read('/transactions/summary').query<PeriodQuery>().answer<UserSummary>(),
  CancelWithdrawal: write('DELETE', '/transactions/withdrawals/{source}/{withdrawalId}'),
  UpdateBankAccountNumber: write('PUT', '/transactions/bankaccountnumber').body<object>().answer<unknown>(),
  GetDepositStatus: read('/transactions/depositmoney/{depositId}/status').answer<unknown>(),
}
