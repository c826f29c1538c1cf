import type { ELanguage } from '@/base/enums'
import { postRead } from '@/store/operation'

export type LaunchGameLobbyRequest = { language: ELanguage }

/** Without an address the launch has failed. */
export type GameLobbyLaunch = { url?: string }

export const gameLobbyLaunch = {
  LaunchGameLobby: postRead('/launch/gamelobby/{gameStudioUrlName}/{gameLobbyUrlName}')
    .body<LaunchGameLobbyRequest>()
    .answer<GameLobbyLaunch>(),
}
