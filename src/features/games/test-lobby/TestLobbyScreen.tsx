import { useState } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { useConfiguration } from '@/core/contentful/useConfiguration'
import { PAGE_BY_PAGE } from '@/core/reading/paging'
import { usePagedList } from '@/core/reading/usePagedList'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { SearchBar } from '@/design-system/components/SearchBar'
import { useDebounceValue } from '@/design-system/hooks/useDebounceValue'
import type { GameCardVariantName } from '@/features/games/cards/gameCardSizes'
import { GamesGrid } from '@/features/games/cards/GamesGrid'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetTestGamesV2Infinite } from '@/store/api/test-games'
import type { GamesPage, GameV2 } from '@/store/operations/games'

const PAGE_SIZE = 12
const getItems = ({ results }: GamesPage) => results
const getId = ({ id }: GameV2) => id

export const TestLobbyScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <TestLobbyScreen />
  </UserAuthenticationWrapper>
)

/** The games that are still being tested. */
function TestLobbyScreen() {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const variant = useConfiguration().data?.globalSearchCardVariant as GameCardVariantName | undefined
  const [text, setText] = useState('')
  const searchString = useDebounceValue(text)
  const read = useGetTestGamesV2Infinite({ resultsPerPage: PAGE_SIZE, searchString }, { query: PAGE_BY_PAGE })
  const list = usePagedList(read, { getItems, getId, pageSize: PAGE_SIZE, isDeferred: text !== searchString })

  return (
    <GamesGrid
      read={list}
      variant={variant}
      empty={t('testLobby.emptyStateTitle')}
      failure={{ header: t('testLobby.errorStateHeader'), goBack: () => void close() }}
      header={
        <SearchBar
          value={text}
          onChangeText={setText}
          placeholder={t('testLobby.searchBarPlaceholder')}
          containerStyle={styles.search}
        />
      }
    />
  )
}

const styles = StyleSheet.create(({ spacing }) => ({ search: { margin: spacing.gridSize() } }))
