import type { FlashListProps } from '@shopify/flash-list'
import { useMemo } from 'react'
import { EmptyState } from '@/common/EmptyState'
import { useRefreshByUser } from '@/core/data/useRefreshByUser'
import { RefreshControl } from '@/design-system/atoms/RefreshControl'
import { SafeAreaList } from '@/design-system/atoms/SafeAreaList'
import { useTranslation } from '@/i18n/useTranslation'
import type { GameV2 } from '@/store/records/games'
import { getItemType, keyExtractor, renderItem } from '@/features/games/cards/gameCardList'
import type { GameCardVariantName } from '@/features/games/cards/gameCardSizes'
import { useGameCardListDimensions } from '@/features/games/cards/useGameCardListDimensions'

type Game = GameV2 | undefined
type GameCardGridProps = Omit<FlashListProps<Game>, 'renderItem' | 'extraData' | 'numColumns' | 'onRefresh'> & {
  variant?: GameCardVariantName
  hideDemo?: boolean
  onRefresh: () => Promise<unknown>
}

/** Any number of games as cards, over the whole screen. */
export function GameCardGrid({ variant, hideDemo, onRefresh, ...rest }: GameCardGridProps) {
  const { t } = useTranslation()
  const { numColumns, itemWidth } = useGameCardListDimensions(variant)
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(onRefresh)
  // The list draws all cards anew when this changes.
  const options = useMemo(() => ({ size: itemWidth, variant, hideDemo }), [itemWidth, variant, hideDemo])

  return (
    <SafeAreaList
      onEndReachedThreshold={2}
      ListEmptyComponent={<EmptyState title={t('games.gamesEmptyStateTitle')} />}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      {...rest}
      numColumns={numColumns}
      extraData={options}
      keyExtractor={keyExtractor}
      getItemType={getItemType}
      renderItem={renderItem}
      refreshControl={<RefreshControl refreshing={isRefetchingByUser} onRefresh={refetchByUser} />}
    />
  )
}
