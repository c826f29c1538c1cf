import { StyleSheet } from 'react-native-unistyles'
import { ErrorStateActions } from '@/common/ErrorStateActions'
import { useRefreshByUser } from '@/core/reading/useRefreshByUser'
import { useParams } from '@/core/screens/useParams'
import { RefreshControl } from '@/design-system/atoms/RefreshControl'
import { SafeAreaList } from '@/design-system/atoms/SafeAreaList'
import { useGridDimensions } from '@/design-system/hooks/useGridDimensions'
import { BlogCard } from './BlogCard'
import { BlogCardContentLoader } from './BlogCardContentLoader'
import { BlogCardSize } from './blogCardLook'
import { getItemType, keyExtractor } from './HorizontalBlogList'
import { useBlogs } from './useBlogs'

export function BlogOverviewScreen() {
  const variant = useParams('BlogOverview')?.variant
  const { blogs, isError, refetch } = useBlogs()
  const { numColumns } = useGridDimensions({ maxCardWidth: 480, minNumColumns: 1 })
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(refetch)

  return (
    <SafeAreaList
      key={numColumns}
      numColumns={numColumns}
      data={blogs}
      extraData={variant}
      keyExtractor={keyExtractor}
      getItemType={getItemType}
      renderItem={({ item }) => {
        const look = { size: BlogCardSize.Large, variant }
        return item ? <BlogCard {...look} blog={item} /> : <BlogCardContentLoader {...look} />
      }}
      refreshControl={<RefreshControl refreshing={isRefetchingByUser} onRefresh={refetchByUser} />}
      ListEmptyComponent={isError ? <ErrorStateActions reload={refetch} containerStyle={styles.error} /> : null}
    />
  )
}

const styles = StyleSheet.create(({ spacing }) => ({ error: { paddingVertical: spacing.gridSize(6) } }))
