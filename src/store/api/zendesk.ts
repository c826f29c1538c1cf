// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { zendesk } from '@/store/operations/zendesk'

export const {
  getGetZendeskAuthTokenUrl,
  useGetZendeskAuthTokenHook,
  getGetZendeskAuthTokenMutationKey,
  useGetZendeskAuthTokenMutationOptions,
  useGetZendeskAuthToken,
} = createFamily(zendesk)
