import type { EWithdrawalMethod, EWithdrawalNotAllowedReason } from '@/base/enums'
import { paged, read, write } from '@/store/operation'
import type { MediaReference, PagingDetails, UnixSeconds } from '@/store/records/common'

export type WithdrawalInfoV2 = {
  withdrawalMethods?: WithdrawalMethodInfo[]
  emailNeedsVerification?: boolean
  maxPendingWithdrawalsReached?: boolean
}

export type WithdrawalMethodInfo = {
  method: EWithdrawalMethod
  provider?: string
  paymentMethodId?: string
  allowed?: boolean
  /** The first one is shown. */
  notAllowedReasons?: EWithdrawalNotAllowedReason[]
  /** The payment method from which the balance came; the one-click method is written "BCMCWip" here. */
  lastPaymentMethod?: string
  /** Whether this method pays out only money that was deposited with it. */
  closedLoopMethod?: boolean
  minimumAmount?: number
  maximumAmount?: number
  /** The daily total above which an instant withdrawal needs approval. */
  maximumInstantAmount?: number
  /** Percent. */
  fee?: number
  maximumDailyUses?: number
  dailyUsesLeft?: number
  /** Deposit methods spell it `testUsersOnly`. */
  testUserOnly?: boolean
  /** The account to which the money goes by default. */
  destination?: string
  canChangeDestination?: boolean
  ownerFirstName?: string
  ownerLastName?: string
  requiresCredential?: boolean
  /** The credential must have been used with this method before. */
  requiresMethodSpecificCredential?: boolean
  credentialVerificationRequired?: boolean
  bankAccountVerificationRequired?: boolean
  logoColorLight?: MediaReference
  logoColorDark?: MediaReference
}

export type StartWithdrawalRequest = {
  amount: number
  paymentMethodId: string
  bankAccountNumber?: string
  paymentCredentialId?: number
  casinoId?: string
}

export type StartWithdrawalResult = {
  /** Its fields fill the success text. */
  newBalance?: Record<string, unknown>
}

export type PendingWithdrawalsPage = {
  data?: PendingWithdrawal[]
  paging?: PagingDetails
}

/** `source` and `withdrawalId` together identify it. */
export type PendingWithdrawal = {
  source: string
  withdrawalId: number
  amount: number
  timestamp: UnixSeconds
  /** A payment method's name. */
  destination?: string
  /** The code to collect the money. */
  pinCode?: string
}

export const withdrawals = {
  GetWithdrawalInfoV2: read('/v2/withdrawals').query<Record<string, never>>().answer<WithdrawalInfoV2>(),
  StartWithdrawalV2: write('POST', '/v2/withdrawals').body<StartWithdrawalRequest>().answer<StartWithdrawalResult>(),
  GetPendingWithdrawals: paged('/withdrawals/pending', 'pageNumber')
    .query<{ pageSize?: number; pageNumber?: number }>()
    .answer<PendingWithdrawalsPage>(),
  GetWithdrawalsPendingFirst: read('/withdrawals').query<Record<string, never>>().answer<unknown>(),
  GetAutomaticWithdrawalUserState: read('/v2/withdrawals/automatic').answer<unknown>(),
}
