import { mapRead } from '@/core/reading/mapRead'
import { useGridDimensions } from '@/design-system/hooks/useGridDimensions'
import { CardRows } from '@/features/games/grids/CardRows'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetGameLobbies } from '@/store/api/game-lobbies'
import type { GameLobbyStudio } from '@/store/operations/game-lobbies'
import { LobbyCard } from './LobbyCard'

const getLobbies = (studios: GameLobbyStudio[]) =>
  studios.flatMap(studio =>
    (studio.lobbies ?? []).filter(({ enabled }) => enabled).map(lobby => ({ ...lobby, studio })),
  )

/** The rooms of all studios. */
export function LobbiesTab() {
  const { t } = useTranslation()
  const { itemWidth } = useGridDimensions({ maxCardWidth: 480, minNumColumns: 1 })
  const studios = useGetGameLobbies({ lobbyType: 'all' })

  return (
    <CardRows
      read={mapRead(studios, getLobbies)}
      getId={({ studio, urlName }) => urlName && `${studio.urlName}/${urlName}`}
      renderItem={lobby => <LobbyCard lobby={lobby} width={itemWidth} />}
      placeholder={<LobbyCard width={itemWidth} />}
      empty={t('games.lobbies.emptyStateTitle')}
    />
  )
}
