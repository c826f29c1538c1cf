import type { ReactElement } from 'react'
import { FlatList, type FlatListProps } from 'react-native'
import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { useRefreshByUser } from '@/core/reading/useRefreshByUser'
import { RefreshControl } from '@/design-system/atoms/RefreshControl'

type PromotionPageProps<Item> = Partial<FlatListProps<Item>> & {
  header: ReactElement
  /** What a pull reads anew. */
  onRefresh: () => Promise<unknown>
}

/** The page of one kind of promotion. A list that stands in its header draws only what is in sight of this one. */
export function PromotionPage<Item>({ header, onRefresh, ...rows }: PromotionPageProps<Item>) {
  const { appearance } = useUnistyles().theme
  const insets = useSafeAreaInsets()
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(onRefresh)
  return (
    <FlatList<Item>
      indicatorStyle={appearance === 'dark' ? 'white' : 'black'}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      data={null}
      renderItem={null}
      {...rows}
      ListHeaderComponent={header}
      refreshControl={<RefreshControl refreshing={isRefetchingByUser} onRefresh={refetchByUser} />}
      style={styles.page}
      contentContainerStyle={styles.content(insets)}
    />
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  page: { backgroundColor: color.surface.root },
  content: ({ bottom, left, right }: EdgeInsets) => ({
    paddingTop: gridSize(2),
    paddingLeft: gridSize(2) + left,
    paddingRight: gridSize(2) + right,
    paddingBottom: gridSize(4) + bottom,
  }),
}))
