// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { optInItems } from '@/store/operations/opt-in-items'

export const {
  getOptInOutForOptInItemUrl,
  useOptInOutForOptInItemHook,
  getOptInOutForOptInItemMutationKey,
  useOptInOutForOptInItemMutationOptions,
  useOptInOutForOptInItem,
} = createFamily(optInItems)
