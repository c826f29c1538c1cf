// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { casinos } from '@/store/operations/casinos'

export const {
  getGetCasinosUrl,
  useGetCasinosHook,
  getGetCasinosQueryKey,
  useGetCasinosQueryOptions,
  useGetCasinos,
  getGetCasinosV2Url,
  useGetCasinosV2Hook,
  getGetCasinosV2QueryKey,
  useGetCasinosV2QueryOptions,
  useGetCasinosV2,
} = createFamily(casinos)
