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
