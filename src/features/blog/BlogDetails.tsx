import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { config } from '@/brands/config'
import { RichText } from '@/common/content/RichText'
import { MissingPage } from '@/common/reads/MissingPage'
import { ReadContent } from '@/common/reads/ReadContent'
import { useNewsContentQuery } from '@/core/contentful/client/reads'
import type { NewsContentFragment } from '@/core/contentful/documents/news'
import { useContentfulLocale } from '@/core/contentful/useContentfulLocale'
import { mapRead } from '@/core/reading/mapRead'
import { goBackOrHome } from '@/core/screens/goBackOrHome'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Image } from '@/design-system/atoms/Image'
import { Typography } from '@/design-system/atoms/Typography'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { useContentfulImage } from '@/design-system/hooks/useContentfulImage'
import { useLocale } from '@/i18n/useLocale'
import { BlogTags } from './BlogTags'
import { formatPostDate } from './formatPostDate'

const PICTURE_RATIO = 1111 / 450

/** A post, followed by what there is to read next. Posts of other sites count as not found. */
export function BlogDetails({ id, children }: { id: string; children?: ReactNode }) {
  const navigation = useNavigation()
  const locale = useContentfulLocale()
  const read = mapRead(useNewsContentQuery({ id, locale }), ({ newsContentType: post }) =>
    post?.contentfulMetadata?.tags.some(tag => tag?.id === config.CONTENTFUL_TAG) ? post : null,
  )

  return (
    <SafeAreaScrollView disableGutters>
      <ReadContent
        read={read}
        loader={<ActivityIndicator style={styles.loading} />}
        empty={<MissingPage />}
        failure={{ goBack: () => goBackOrHome(navigation) }}
      >
        {post => <Post post={post} />}
      </ReadContent>
      {children}
    </SafeAreaScrollView>
  )
}

function Post({ post: { image, date, tagsCollection, title, content } }: { post: NewsContentFragment }) {
  const { width } = useWindowDimensions()
  const picture = useContentfulImage(image?.url, { width })
  const day = formatPostDate(date, useLocale().code)

  return (
    <>
      {picture && (
        <Image source={{ uri: picture }} width={width} height={width / PICTURE_RATIO} style={styles.picture} />
      )}
      <View style={styles.column}>
        <View style={styles.facts}>
          {day && (
            <Typography.Display6 type="secondary" numberOfLines={1}>
              {day}
            </Typography.Display6>
          )}
          <BlogTags tags={tagsCollection} />
        </View>
        <Typography.Display3 role="heading" style={styles.title}>
          {title}
        </Typography.Display3>
        <RichText document={content?.json} assets={content?.links.assets} entries={content?.links.entries} />
      </View>
    </>
  )
}

const styles = StyleSheet.create(({ placeholder, spacing: { gridSize } }) => ({
  /** Keeps what follows out of view until the post is there. */
  loading: { minHeight: gridSize(100) },
  picture: { backgroundColor: placeholder },
  column: { alignSelf: 'center', gap: gridSize(2), width: '100%', maxWidth: gridSize(89), padding: gridSize(2) },
  facts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: gridSize() },
  title: { fontWeight: 'bold' },
}))
