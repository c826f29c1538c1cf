import type { GameLobby, GameLobbyStudio } from '@/store/operations/game-lobbies'
import type { Appearance } from '@/theme'

export type LobbyOfStudio = GameLobby & { studio: GameLobbyStudio }

/** Logos are named after their own colours: a light one is for dark grounds. */
export const getStudioLogo = (studio: GameLobbyStudio, appearance: Appearance) =>
  appearance === 'dark'
    ? (studio.logoColorLight ?? studio.logoWhite ?? studio.logoGrey)
    : (studio.logoColorDark ?? studio.logoBlack ?? studio.logoGrey)
