import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { EntryBoundary } from '@/common/reads/EntryBoundary'
import { Footer } from '@/common/web-pages/Footer'
import { isColumns, isLimitsSection } from '@/core/contentful/guards'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { Columns } from './Columns'
import { ContentItem, type RichContentItem } from './ContentItem'
import { RichContentLimitOverview } from './RichContentLimitOverview'

type RichContentProps = {
  items: readonly (RichContentItem | null)[]
  /** Scrolls with the blocks, above the first. */
  header?: ReactNode
}

function renderItem(item: RichContentItem) {
  if (isColumns(item)) return <Columns component={item} />
  if (isLimitsSection(item)) return <RichContentLimitOverview />
  return <ContentItem item={item} />
}

/** A page of blocks that editors have put together, down to the site's footer. */
export const RichContent = ({ items, header }: RichContentProps) => (
  <SafeAreaScrollView disableGutters edges={[]}>
    {header}
    <View style={styles.blocks}>
      {items.map(
        (item, index) =>
          item && (
            <EntryBoundary key={`${item.__typename}-${index}`} entry={item}>
              {renderItem(item)}
            </EntryBoundary>
          ),
      )}
    </View>
    <Footer style={styles.footer} />
  </SafeAreaScrollView>
)

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  blocks: { gap: gridSize(3), paddingVertical: gridSize(2) },
  footer: { marginTop: 'auto' },
}))
