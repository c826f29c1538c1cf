import { postRead } from '@/store/operation'
import type { GameLobbyLaunch, LaunchGameLobbyRequest } from '@/store/records/game-lobby-launch'

export const gameLobbyLaunch = {
  LaunchGameLobby: postRead('/launch/gamelobby/{gameStudioUrlName}/{gameLobbyUrlName}')
    .body<LaunchGameLobbyRequest>()
    .answer<GameLobbyLaunch>(),
}
