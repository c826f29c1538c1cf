import { View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { AssetReference } from '@/common/content/AssetReference'
import { ContentBlock } from '@/common/content/ContentBlock'
import type { ItemTextPairFragment } from '@/core/contentful/documents/richContentBlocks'
import { isAssetReference, isSectionItem } from '@/core/contentful/guards'
import { Text } from '@/design-system/atoms/Text'
import { SectionItem } from '@/features/games/sliders/SectionItem'
import { CustomRichText } from './CustomRichText'

const directions: Record<string, ViewStyle['flexDirection']> = {
  'item-right-text-left': 'row-reverse',
  'item-left-text-right': 'row',
  'item-bottom-text-top': 'column-reverse',
}
const alignments: Record<string, ViewStyle['alignItems']> = { top: 'flex-start', bottom: 'flex-end' }

/** A picture or a section of the lobby with its text beside, above or below it. */
export function ItemTextPair({ component }: { component: ItemTextPairFragment }) {
  const { title, displayMobile, alignmentMobile, itemWidthMobile, itemHeightMobile, itemMobile } = component
  const flexDirection = directions[displayMobile ?? ''] ?? 'column'
  const isRow = flexDirection.startsWith('row')
  const ownSize = { width: itemWidthMobile ?? undefined, height: itemHeightMobile ?? undefined }

  return (
    <ContentBlock>
      {!!title && <Text.H4 role="heading">{title}</Text.H4>}
      <View style={[styles.pair, { flexDirection, alignItems: alignments[alignmentMobile ?? ''] ?? 'center' }]}>
        {itemMobile && (
          <View
            style={
              displayMobile && !isRow
                ? styles.fullItem
                : [isRow && !ownSize.width && styles.half, ownSize, isRow ? styles.besideText : styles.aboveText]
            }
          >
            {isAssetReference(itemMobile) && <AssetReference embedded component={itemMobile} />}
            {isSectionItem(itemMobile) && <SectionItem embedded section={itemMobile} />}
          </View>
        )}
        <View style={isRow ? styles.half : styles.textBelow}>
          <CustomRichText embedded component={component} />
        </View>
      </View>
    </ContentBlock>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  pair: { width: '100%', justifyContent: 'space-around', gap: gridSize(2) },
  fullItem: { flexGrow: 1, width: '100%' },
  // Also used for the text beside an item with a fixed width. The text then takes the remaining room.
  half: { flex: 1 },
  // An item may be given more width than a phone has.
  besideText: { maxWidth: '60%' },
  aboveText: { maxWidth: '100%' },
  textBelow: { flexGrow: 1, width: '100%' },
}))
