// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { adyenDeposits } from '@/store/operations/adyen-deposits'

export const {
  getGetAdyenCheckoutConfigUrl,
  useGetAdyenCheckoutConfigHook,
  getGetAdyenCheckoutConfigQueryKey,
  useGetAdyenCheckoutConfigQueryOptions,
  useGetAdyenCheckoutConfig,
  getSubmitAdyenPaymentUrl,
  useSubmitAdyenPaymentHook,
  getSubmitAdyenPaymentMutationKey,
  useSubmitAdyenPaymentMutationOptions,
  useSubmitAdyenPayment,
  getSubmitAdyenPaymentDetailsUrl,
  useSubmitAdyenPaymentDetailsHook,
  getSubmitAdyenPaymentDetailsMutationKey,
  useSubmitAdyenPaymentDetailsMutationOptions,
  useSubmitAdyenPaymentDetails,
} = createFamily(adyenDeposits)
