import { read, write } from '@/store/operation'
import type {
  AddBankAccountRequest,
  ArchiveBankAccountRequest,
  BankAccountOverviewItem,
  BankAccountsConsentLink,
} from '@/store/records/bank-accounts'

export const bankAccounts = {
  GetBankAccountOverview: read('/account/bankaccount').answer<BankAccountOverviewItem[]>(),
  AddBankAccount: write('POST', '/account/bankaccount').body<AddBankAccountRequest>().answer<{ id: number }>(),
  SetMainBankAccount: write('PUT', '/account/bankaccount/{bankAccountId}/mainbankaccount'),
  ArchiveBankAccount: write('PUT', '/account/bankaccount/archive').body<ArchiveBankAccountRequest>(),
  GetBankAccountsConsentLink: read('/account/bankaccount/consent').answer<BankAccountsConsentLink>(),
  /** The token is the code with which the bank's page returned. */
  VerifyBankAccounts: write('POST', '/account/bankaccount/verification').body<{ token: string }>(),
}
