import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Text } from '@/design-system/atoms/Text'
import { useGridDimensions } from '@/design-system/hooks/useGridDimensions'
import type { LoyaltyShopItem } from '@/store/operations/loyalty'
import { ZentmartItemCard } from './ZentmartItemCard'
import { ZentmartItemCardContentLoader } from './ZentmartItemCardContentLoader'

/** Items wider than this stand side by side. */
export const MAX_ITEM_WIDTH = 640

/** Some items of the shop under a heading, in the columns of the whole list. An empty entry is an item on its way. */
export function ZentmartSection({ title, items }: { title: string; items: readonly (LoyaltyShopItem | undefined)[] }) {
  const { numColumns } = useGridDimensions({ maxCardWidth: MAX_ITEM_WIDTH, minNumColumns: 1 })
  if (!items.length) return null

  return (
    <View style={styles.section}>
      <Text.H6 role="heading" style={styles.title}>
        {title}
      </Text.H6>
      <View style={styles.items}>
        {items.map((item, index) => (
          <View key={item?.shopItemId ?? index} style={{ width: `${100 / numColumns}%` }}>
            {item ? <ZentmartItemCard shopItem={item} /> : <ZentmartItemCardContentLoader />}
          </View>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  section: { marginBottom: gridSize(2) },
  title: { margin: gridSize() },
  items: { flexDirection: 'row', flexWrap: 'wrap' },
}))
