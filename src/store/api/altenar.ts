// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { altenar } from '@/store/operations/altenar'

export const {
  getGetTokenUrl,
  useGetTokenHook,
  getGetTokenQueryKey,
  useGetTokenQueryOptions,
  useGetToken,
  getGetAltenarTokenUrl,
  useGetAltenarTokenHook,
  getGetAltenarTokenQueryKey,
  useGetAltenarTokenQueryOptions,
  useGetAltenarToken,
  getGetSportsDataUrl,
  useGetSportsDataHook,
  getGetSportsDataQueryKey,
  useGetSportsDataQueryOptions,
  useGetSportsData,
} = createFamily(altenar)
