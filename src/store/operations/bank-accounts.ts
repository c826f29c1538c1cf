import type { EVerificationStatus } from '@/base/enums'
import { read, write } from '@/store/operation'

/** A bank account for payments; its verification is a `BankAccountVerificationEntry`. */
export type BankAccountOverviewItem = {
  id: number
  iban: string
  status: EVerificationStatus
  /** The player's main account. */
  defaultAccount: boolean
  accountHolderName?: string
}

export type AddBankAccountRequest = {
  /** As the player typed it, blanks included. */
  iban: string
  accountHolderName: string
}

export type ArchiveBankAccountRequest = {
  bankAccountNumber: string
  reason: string
}

/** The bank's consent page; an answer without it is a failure. */
export type BankAccountsConsentLink = {
  link?: string
}

export const bankAccounts = {
  GetBankAccountOverview: read('/account/bankaccount').list<BankAccountOverviewItem>(),
  AddBankAccount: write('POST', '/account/bankaccount').body<AddBankAccountRequest>().answer<{ id: number }>(),
  SetMainBankAccount: write('PUT', '/account/bankaccount/{bankAccountId}/mainbankaccount'),
  ArchiveBankAccount: write('PUT', '/account/bankaccount/archive').body<ArchiveBankAccountRequest>(),
  GetBankAccountsConsentLink: read('/account/bankaccount/consent').answer<BankAccountsConsentLink>(),
  /** The token is the code with which the bank's page returned. */
  VerifyBankAccounts: write('POST', '/account/bankaccount/verification').body<{ token: string }>(),
}
