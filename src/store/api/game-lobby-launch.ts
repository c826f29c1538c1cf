// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { gameLobbyLaunch } from '@/store/operations/game-lobby-launch'

export const {
  getLaunchGameLobbyUrl,
  useLaunchGameLobbyHook,
  getLaunchGameLobbyQueryKey,
  useLaunchGameLobbyQueryOptions,
  useLaunchGameLobby,
} = createFamily(gameLobbyLaunch)
