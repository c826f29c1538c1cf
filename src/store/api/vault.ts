// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { vault } from '@/store/operations/vault'

export const {
  getLaunchMoneyVaultUrl,
  useLaunchMoneyVaultHook,
  getLaunchMoneyVaultQueryKey,
  useLaunchMoneyVaultQueryOptions,
  useLaunchMoneyVault,
} = createFamily(vault)
