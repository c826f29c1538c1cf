import { read, write } from '@/store/operation'
import type {
  DepositCredential,
  DepositMoneyOverview,
  DepositStatusResult,
  LastDepositInfo,
  StartMoneyDepositRequest,
  StartMoneyDepositResult,
} from '@/store/records/deposits'

export const deposits = {
  GetDepositMoney: read('/deposits').query<Record<string, never>>().answer<DepositMoneyOverview>(),
  StartMoneyDeposit: write('POST', '/deposits').body<StartMoneyDepositRequest>().answer<StartMoneyDepositResult>(),
  DepositOnAccount: read('/deposits/{depositId}/onaccount').answer<unknown>(),
  GetDepositStatusV2: read('/deposits/{depositId}/status').answer<DepositStatusResult>(),
  /** Empty when the player never made a deposit. */
  GetLastDepositInfo: read('/deposits/lastdepositinfo')
    .query<{ nonRepeatableIncluded: boolean }>()
    .answer<LastDepositInfo | ''>(),
  ConfirmDeposit: write('POST', '/deposits/confirm').body<object>().answer<unknown>(),
  GetDepositCredentials: read('/deposits/credentials').answer<DepositCredential[]>(),
}
