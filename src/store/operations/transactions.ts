import { paged, read, write } from '@/store/operation'
import type {
  GameplayActivityPage,
  PeriodQuery,
  TransactionsHistoryPage,
  UserSummary,
} from '@/store/records/transactions'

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
