import { useNavigation } from '@react-navigation/native'
import type { FlashListRef } from '@shopify/flash-list'
import { useEffect, useRef } from 'react'
import { EmptyState } from '@/common/EmptyState'
import { ErrorStateActions } from '@/common/ErrorStateActions'
import { useGames } from '@/core/games/useGames'
import { goBackOrHome } from '@/core/screens/goBackOrHome'
import { IconSource } from '@/design-system/icons'
import { GamesGrid } from '@/features/games/cards/GamesGrid'
import { useTranslation } from '@/i18n/useTranslation'
import type { GameV2 } from '@/store'
import { loadingGames } from './loadingGames'
import { toGamesQuery } from './searchGamesParams'
import { SearchGamesTitle } from './SearchGamesTitle'
import { useSearchGamesParams } from './useSearchGamesParams'

type Props = {
  searchString: string
  /** While the player types: the next results are about to be asked for. */
  isDeferred: boolean
}

/** The games that match. */
export function AllGamesDisplay({ searchString, isDeferred }: Props) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const [params] = useSearchGamesParams(navigation.dispatch)
  const query = toGamesQuery(params, searchString)
  const { games, totalGames, fetchMore, refetch, isError } = useGames(query, { isDeferred })

  const list = useRef<FlashListRef<GameV2 | undefined>>(null)
  const search = JSON.stringify(query)
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [search])

  const title =
    isDeferred || totalGames === undefined
      ? t('games.search.allResultsTitle')
      : t('games.search.allResultsTitleWithCount', { count: totalGames })

  return (
    <GamesGrid
      ref={list}
      variant="detailed-square-large"
      data={isDeferred ? loadingGames : games}
      ListHeaderComponent={<SearchGamesTitle>{title}</SearchGamesTitle>}
      ListEmptyComponent={
        isError ? (
          <ErrorStateActions reload={refetch} goBack={() => goBackOrHome(navigation)} />
        ) : (
          <EmptyState icon={IconSource.Search} title={t('games.search.emptyStateTitle')} />
        )
      }
      onEndReached={fetchMore}
      onRefresh={refetch}
    />
  )
}
