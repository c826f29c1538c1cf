// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { content } from '@/store/operations/content'

export const {
  getGetFooterGameStudiosAndEnabledPaymentMethodsUrl,
  useGetFooterGameStudiosAndEnabledPaymentMethodsHook,
  getGetFooterGameStudiosAndEnabledPaymentMethodsQueryKey,
  useGetFooterGameStudiosAndEnabledPaymentMethodsQueryOptions,
  useGetFooterGameStudiosAndEnabledPaymentMethods,
} = createFamily(content)
