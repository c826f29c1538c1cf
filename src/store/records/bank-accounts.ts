import type { EVerificationStatus } from '@/store/enums'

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
