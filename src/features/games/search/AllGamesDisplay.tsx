import { useNavigation } from '@react-navigation/native'
import type { FlashListRef } from '@shopify/flash-list'
import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import { useGames } from '@/common/games/useGames'
import { EmptyState } from '@/common/reads/EmptyState'
import { goBackOrHome } from '@/core/screens/goBackOrHome'
import { useAnnouncement } from '@/design-system/hooks/useAnnouncement'
import { IconSource } from '@/design-system/icons'
import { GamesGrid } from '@/features/games/cards/GamesGrid'
import { useTranslation } from '@/i18n/useTranslation'
import type { GameV2 } from '@/store'
import { awaitedGames } from './awaitedGames'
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
  const games = useGames(query, { isDeferred })

  const list = useRef<FlashListRef<GameV2 | undefined>>(null)
  const search = JSON.stringify(query)
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [search])

  const count =
    isDeferred || games.totalGames === undefined
      ? undefined
      : t('games.search.allResultsTitleWithCount', { count: games.totalGames })
  useAnnouncement(count)

  return (
    <GamesGrid
      ref={list}
      variant="detailed-square-large"
      read={isDeferred ? awaitedGames : games}
      header={
        <View role="status" aria-busy={!count}>
          <SearchGamesTitle>{count ?? t('games.search.allResultsTitle')}</SearchGamesTitle>
        </View>
      }
      empty={<EmptyState icon={IconSource.Search} title={t('games.search.emptyStateTitle')} />}
      failure={{ goBack: () => goBackOrHome(navigation) }}
    />
  )
}
