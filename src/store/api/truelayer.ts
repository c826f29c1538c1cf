// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { truelayer } from '@/store/operations/truelayer'

export const {
  getGetTrueLayerVerificationConsentLinkUrl,
  useGetTrueLayerVerificationConsentLinkHook,
  getGetTrueLayerVerificationConsentLinkQueryKey,
  useGetTrueLayerVerificationConsentLinkQueryOptions,
  useGetTrueLayerVerificationConsentLink,
  getVerifyBankAccountsWithTrueLayerUrl,
  useVerifyBankAccountsWithTrueLayerHook,
  getVerifyBankAccountsWithTrueLayerMutationKey,
  useVerifyBankAccountsWithTrueLayerMutationOptions,
  useVerifyBankAccountsWithTrueLayer,
} = createFamily(truelayer)
