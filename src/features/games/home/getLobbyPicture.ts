import type { GameLobby, GameLobbyStudio } from '@/store/records/game-lobbies'
import type { Appearance } from '@/theme'

export type LobbyOfStudio = GameLobby & { studio: GameLobbyStudio }

/** The lobby's own picture, else the logo of its studio in the colours that stand out. */
export function getLobbyPicture({ studio, ...lobby }: LobbyOfStudio, appearance: Appearance) {
  const logos =
    appearance === 'dark'
      ? [studio.logoColorLight, studio.logoWhite, studio.logoGrey]
      : [studio.logoColorDark, studio.logoBlack, studio.logoGrey]
  return [lobby.thumbnailSquareImage, lobby.thumbnailLandscapeImage, lobby.thumbnailPortraitImage, ...logos].find(
    picture => picture,
  )
}
