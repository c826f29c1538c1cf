import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { toItems } from '@/core/reading/toItems'
import { useParams } from '@/core/screens/useParams'
import { Typography } from '@/design-system/atoms/Typography'
import { useTranslation } from '@/i18n/useTranslation'
import { BlogDetails } from './BlogDetails'
import { getBlogId } from './getBlogId'
import { HorizontalBlogList } from './HorizontalBlogList'
import { useBlogs } from './useBlogs'

export function BlogDetailsScreen() {
  const { t } = useTranslation()
  const params = useParams('BlogDetails')
  const id = getBlogId(params)
  const blogs = toItems(useBlogs({ excludedIds: [id] }))

  return (
    <BlogDetails id={id}>
      {blogs.length > 0 && (
        <View style={styles.readAlso}>
          <Typography.Display3 role="heading" style={styles.header}>
            {t('games.blog.readAlsoHeader')}
          </Typography.Display3>
          <HorizontalBlogList blogs={blogs} variant={params?.variant} />
        </View>
      )}
    </BlogDetails>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  readAlso: { gap: gridSize(), marginTop: gridSize(2), marginBottom: gridSize(3) },
  header: { marginHorizontal: gridSize(2), fontWeight: 'bold' },
}))
