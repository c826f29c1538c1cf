import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { EmptyState } from '@/common/EmptyState'
import { ErrorStateActions } from '@/common/ErrorStateActions'
import { Grid } from '@/design-system/components/Grid'
import { useGridDimensions } from '@/design-system/hooks/useGridDimensions'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetGameLobbies } from '@/store/api/game-lobbies'
import type { GameLobbyStudio } from '@/store/records/game-lobbies'
import { LobbyCard } from './LobbyCard'

const placeholders: undefined[] = Array.from({ length: 10 })

const getLobbies = (studios: GameLobbyStudio[]) =>
  studios.flatMap(studio =>
    (studio.lobbies ?? []).filter(({ enabled }) => enabled).map(lobby => ({ ...lobby, studio })),
  )

/** The rooms of all studios. */
export function LobbiesTab() {
  const { t } = useTranslation()
  const { itemWidth, safeAreaInsets } = useGridDimensions({ maxCardWidth: 480, minNumColumns: 1 })
  const { data, isLoading, isError, refetch } = useGetGameLobbies({ lobbyType: 'all' })
  const lobbies = isLoading ? placeholders : getLobbies(data ?? [])

  if (isError && !data) return <ErrorStateActions reload={refetch} />
  if (!lobbies.length) return <EmptyState title={t('games.lobbies.emptyStateTitle')} />
  return (
    <View style={styles.grid(safeAreaInsets.left, safeAreaInsets.right)}>
      <Grid minItemWidth={itemWidth}>
        {lobbies.map((lobby, index) => (
          <LobbyCard key={`${lobby?.studio.urlName}-${lobby?.urlName}-${index}`} lobby={lobby} width={itemWidth} />
        ))}
      </Grid>
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  grid: (left: number, right: number) => ({
    paddingVertical: gridSize(2),
    paddingLeft: gridSize(2) + left,
    paddingRight: gridSize(2) + right,
  }),
}))
