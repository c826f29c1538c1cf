import type { EGameLobbyType } from '@/base/enums'
import { read } from '@/store/operation'
import type { MediaReference } from '@/store/records/common'
import type { GameStudio } from './games'

export type GameLobbyStudio = GameStudio & { lobbies?: GameLobby[] }

/** A studio's own page of live tables or virtual sports. */
export type GameLobby = {
  urlName: string
  name: string
  /** Only enabled lobbies are offered. */
  enabled: boolean
  thumbnailSquareImage?: MediaReference
  thumbnailLandscapeImage?: MediaReference
  thumbnailPortraitImage?: MediaReference
}

export const gameLobbies = {
  GetGameLobbies: read('/gamelobbies').query<{ lobbyType: EGameLobbyType }>().list<GameLobbyStudio>(),
}
