import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { NewsContentFragment } from '@/core/contentful/documents/news'
import { Stamp } from '@/design-system/atoms/Stamp'

/** What a post is about. */
export const BlogTags = ({ tags }: { tags: NewsContentFragment['tagsCollection'] }) => (
  <View style={styles.tags}>
    {tags?.items.map(tag => tag && <Stamp key={tag.sys.id} type="info" variant="highlight" label={tag.label ?? ''} />)}
  </View>
)

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: gridSize() },
}))
