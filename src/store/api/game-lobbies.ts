// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { gameLobbies } from '@/store/operations/game-lobbies'

export const {
  getGetGameLobbiesUrl,
  useGetGameLobbiesHook,
  getGetGameLobbiesQueryKey,
  useGetGameLobbiesQueryOptions,
  useGetGameLobbies,
} = createFamily(gameLobbies)
