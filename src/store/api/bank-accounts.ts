// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { bankAccounts } from '@/store/operations/bank-accounts'

export const {
  getGetBankAccountOverviewUrl,
  useGetBankAccountOverviewHook,
  getGetBankAccountOverviewQueryKey,
  useGetBankAccountOverviewQueryOptions,
  useGetBankAccountOverview,
  getAddBankAccountUrl,
  useAddBankAccountHook,
  getAddBankAccountMutationKey,
  useAddBankAccountMutationOptions,
  useAddBankAccount,
  getSetMainBankAccountUrl,
  useSetMainBankAccountHook,
  getSetMainBankAccountMutationKey,
  useSetMainBankAccountMutationOptions,
  useSetMainBankAccount,
  getArchiveBankAccountUrl,
  useArchiveBankAccountHook,
  getArchiveBankAccountMutationKey,
  useArchiveBankAccountMutationOptions,
  useArchiveBankAccount,
  getGetBankAccountsConsentLinkUrl,
  useGetBankAccountsConsentLinkHook,
  getGetBankAccountsConsentLinkQueryKey,
  useGetBankAccountsConsentLinkQueryOptions,
  useGetBankAccountsConsentLink,
  getVerifyBankAccountsUrl,
  useVerifyBankAccountsHook,
  getVerifyBankAccountsMutationKey,
  useVerifyBankAccountsMutationOptions,
  useVerifyBankAccounts,
} = createFamily(bankAccounts)
