import type {
  EDepositNotAllowedReason,
  EDepositStatus,
  EDeviceChannel,
  EPaymentMethod,
  EPaymentProvider,
  ERedirectionType,
  ERequiredField,
  EVerificationStatus,
} from '@/base/enums'
import { read, write } from '@/store/operation'
import type { MediaReference } from '@/store/records/common'

export type DepositMoneyOverview = {
  paymentMethods?: DepositPaymentMethod[]
  /** Only false, not an absent value, forbids deposits. */
  depositsAllowedByRegulator?: boolean
}

export type DepositPaymentMethod = {
  id: string
  method: EPaymentMethod
  /** Absent counts as Unknown. */
  provider?: EPaymentProvider
  allowed: boolean
  /** The first one is shown. */
  notAllowedReasons?: EDepositNotAllowedReason[]
  testUsersOnly: boolean
  /** Whether money deposited with this method can only be withdrawn through it. */
  closedLoopMethod: boolean
  /** The method that the player last paid with; the one-click method is written "BCMCWip" here. */
  lastPaymentMethod?: string
  /** The account number to which the player transfers by hand. */
  targetDestination?: string
  /** A transfer by hand: instructions instead of a form. */
  isManualDepositMethod: boolean
  limits?: { minimumDepositAmount?: number; maximumDepositAmount?: number | null }
  depositAmountStep?: number
  /** Absent or null: the default amounts; empty: none. */
  depositAmountSuggestions?: number[]
  requiredFields?: ERequiredField[]
  /** The IBAN of the last one-click deposit. */
  lastDepositCredentials?: string
  canChangeDepositCredentials?: boolean
  logoColorLight?: MediaReference
  logoColorDark?: MediaReference
}

export type LastDepositInfo = {
  /** The payment method's id. */
  id: string
  method: EPaymentMethod
  amount: number
  /** The inputs of that deposit by field name, some perhaps without a value; `iban` is the one-click account. */
  requiredFields?: Record<string, string | boolean | undefined> & { iban?: string }
  logoColorLight?: MediaReference
  logoColorDark?: MediaReference
}

/** A saved account of the one-click method. */
export type DepositCredential = {
  iban: string
  verificationStatus: EVerificationStatus
}

/** A repeated deposit adds every required field of the last one. */
export type StartMoneyDepositRequest = {
  amount: number
  paymentMethodId: string
  deviceChannel: EDeviceChannel
  depositBonusId?: number
  walletId?: string
  code?: string
  verificationCode?: string
  usePreviousCard?: boolean
  /** The chosen one-click account; absent while one-click is being activated. */
  iban?: string
  /** True: paid with a saved account; false: a plain deposit; absent: one-click is being activated. */
  oneClick?: boolean
  /** True: the account used is to be saved. */
  saveCardDetails?: boolean
}

/** Without an address and an id the deposit is complete. The id comes as a number or a text. */
export type StartMoneyDepositResult<Id = string> = {
  /** FormRedirect: the payment page is opened by posting `formParameters`. */
  redirectionType?: ERedirectionType
  forwardUrl?: string
  formParameters?: Record<string, string>
  onlineDepositId?: Id
}

export type DepositStatusResult = {
  /** Any text that is no member: still in progress. */
  status: EDepositStatus | (string & {})
  amount?: number
  isFirstDeposit?: boolean
}

export const deposits = {
  GetDepositMoney: read('/deposits').query<Record<string, never>>().answer<DepositMoneyOverview>(),
  StartMoneyDeposit: write('POST', '/deposits')
    .body<StartMoneyDepositRequest>()
    .answer<StartMoneyDepositResult<string | number>>(),
  DepositOnAccount: read('/deposits/{depositId}/onaccount').answer<unknown>(),
  GetDepositStatusV2: read('/deposits/{depositId}/status').answer<DepositStatusResult>(),
  /** Empty when the player never made a deposit. */
  GetLastDepositInfo: read('/deposits/lastdepositinfo')
    .query<{ nonRepeatableIncluded: boolean }>()
    .answer<LastDepositInfo | ''>(),
  ConfirmDeposit: write('POST', '/deposits/confirm').body<object>().answer<unknown>(),
  GetDepositCredentials: read('/deposits/credentials').list<DepositCredential>(),
}
