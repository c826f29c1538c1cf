import type { EGameLobbyType } from '@/store/enums'
import { read } from '@/store/operation'
import type { GameLobbyStudio } from '@/store/records/game-lobbies'

export const gameLobbies = {
  GetGameLobbies: read('/gamelobbies').query<{ lobbyType: EGameLobbyType }>().answer<GameLobbyStudio[]>(),
}
