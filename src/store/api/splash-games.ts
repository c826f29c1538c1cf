// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { splashGames } from '@/store/operations/splash-games'

export const {
  getGetSplashJwtTokenUrl,
  useGetSplashJwtTokenHook,
  getGetSplashJwtTokenQueryKey,
  useGetSplashJwtTokenQueryOptions,
  useGetSplashJwtToken,
} = createFamily(splashGames)
