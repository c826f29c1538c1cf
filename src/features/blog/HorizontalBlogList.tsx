import { StyleSheet } from 'react-native-unistyles'
import { HorizontalCardsList } from '@/common/layout/HorizontalCardsList'
import type { NewsContentFragment } from '@/core/contentful/documents/news'
import { BlogCard } from './BlogCard'
import { BlogCardContentLoader } from './BlogCardContentLoader'
import { BlogCardSize } from './blogCardLook'

/** An empty entry is a post still on its way. */
type BlogItem = NewsContentFragment | undefined

/** Cards and placeholders are recycled apart. */
const getItemType = (blog: BlogItem) => (blog ? 'blog' : 'loader')
const keyExtractor = (blog: BlogItem, index: number) => `${index}-${blog?.sys.id}`

/** A row of posts that scrolls sideways. */
export const HorizontalBlogList = ({ blogs, variant }: { blogs: readonly BlogItem[]; variant?: string }) => (
  <HorizontalCardsList
    data={blogs}
    extraData={variant}
    keyExtractor={keyExtractor}
    getItemType={getItemType}
    renderItem={({ item }) => {
      const look = { size: BlogCardSize.Small, variant, style: styles.card }
      return item ? <BlogCard {...look} blog={item} /> : <BlogCardContentLoader {...look} />
    }}
  />
)

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({ card: { marginHorizontal: gridSize() } }))
