import type { MediaReference } from './common'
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
