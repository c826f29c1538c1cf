// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { jackpots } from '@/store/operations/jackpots'

export const {
  getGetJackpotsV2Url,
  useGetJackpotsV2Hook,
  getGetJackpotsV2QueryKey,
  useGetJackpotsV2QueryOptions,
  useGetJackpotsV2,
  getGetRecentJackpotWinsUrl,
  useGetRecentJackpotWinsHook,
  getGetRecentJackpotWinsQueryKey,
  useGetRecentJackpotWinsQueryOptions,
  useGetRecentJackpotWins,
  getGetTopJackpotWinsUrl,
  useGetTopJackpotWinsHook,
  getGetTopJackpotWinsQueryKey,
  useGetTopJackpotWinsQueryOptions,
  useGetTopJackpotWins,
  getGetGameToJackpotMapUrl,
  useGetGameToJackpotMapHook,
  getGetGameToJackpotMapQueryKey,
  useGetGameToJackpotMapQueryOptions,
  useGetGameToJackpotMap,
} = createFamily(jackpots)
