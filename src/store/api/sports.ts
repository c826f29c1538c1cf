// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { sports } from '@/store/operations/sports'

export const {
  getGetSportsByContentFilterUrl,
  useGetSportsByContentFilterHook,
  getGetSportsByContentFilterQueryKey,
  useGetSportsByContentFilterQueryOptions,
  useGetSportsByContentFilter,
  getGetSportsByContentFilterInfiniteQueryKey,
  useGetSportsByContentFilterInfiniteQueryOptions,
  useGetSportsByContentFilterInfinite,
} = createFamily(sports)
