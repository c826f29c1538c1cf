import { StackActions, useNavigation, useRoute } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { NewsContentFragment } from '@/core/contentful/documents/news'
import { Image } from '@/design-system/atoms/Image'
import { Text } from '@/design-system/atoms/Text'
import { Link } from '@/design-system/components/Link'
import { useContentfulImage } from '@/design-system/hooks/useContentfulImage'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import { BlogCardFrame, type BlogCardFrameProps } from './BlogCardFrame'
import { BlogCardSize, CARD_WIDTH, IMAGE_ASPECT_RATIO } from './blogCardLook'
import { BlogTags } from './BlogTags'
import { formatPostDate } from './formatPostDate'

type BlogCardProps = BlogCardFrameProps & { blog: NewsContentFragment }

/** A post in a list. Below an open post, it replaces that post when pressed, so that one step back leaves all posts. */
export function BlogCard({ blog, size, variant = 'vertical', style }: BlogCardProps) {
  const { t } = useTranslation()
  const { code } = useLocale()
  const navigation = useNavigation()
  const isBelowPost = useRoute().name === 'BlogDetails'
  const picture = useContentfulImage(blog.teaserImage?.url, { width: CARD_WIDTH })
  const isLarge = size === BlogCardSize.Large
  const Title = isLarge ? Text.H6 : Text.Subtitle2

  function open() {
    const params = { id: blog.sys.id, title: blog.title ?? undefined, variant }
    if (isBelowPost) navigation.dispatch(StackActions.replace('BlogDetails', params))
    else navigation.navigate('BlogDetails', params)
  }

  return (
    <BlogCardFrame
      size={size}
      variant={variant}
      style={style}
      onPress={open}
      picture={
        <Image
          source={{ uri: picture }}
          width={CARD_WIDTH}
          height={CARD_WIDTH / IMAGE_ASPECT_RATIO}
          style={styles.picture}
        />
      }
    >
      {variant === 'vertical v2' ? (
        <View style={styles.tags}>
          <BlogTags tags={blog.tagsCollection} />
        </View>
      ) : (
        <Text.Overline>{formatPostDate(blog.date, code)}</Text.Overline>
      )}
      <Title numberOfLines={2}>{blog.title}</Title>
      <Text.Body2 numberOfLines={2}>{blog.summary}</Text.Body2>
      {isLarge && (
        <Link typeStyle="subtitle2" role="none" numberOfLines={1} style={styles.readMore}>
          {t('games.blog.readMoreButton')}
        </Link>
      )}
    </BlogCardFrame>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  picture: { width: '100%', height: '100%' },
  // One line of tags: more of them would push the title out of the card.
  tags: { height: gridSize(3), overflow: 'hidden' },
  readMore: { fontWeight: 'bold', textDecorationLine: 'none' },
}))
