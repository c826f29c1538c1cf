import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { PromotionItemFragment } from '@/core/contentful/documents/pages'
import { Image } from '@/design-system/atoms/Image'
import { Stamp } from '@/design-system/atoms/Stamp'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { promoCategoryLabel } from './promoCalendar'
import { CARD_WIDTH } from './PromoCalendarCard'
import { useOpenPromotion } from './useOpenPromotion'

/** A promotion without hours; one that is over is faded. */
export function PromoCalendarCategoryCard({ item, faded = false }: { item: PromotionItemFragment; faded?: boolean }) {
  const open = useOpenPromotion(item)
  const label = promoCategoryLabel(item)
  return (
    <Card onPress={open} style={[styles.card, faded && styles.faded]}>
      <Image source={{ uri: item.image?.url }} width={CARD_WIDTH} height={0} style={styles.picture} />
      <View style={styles.body}>
        {!!label && <Stamp label={label} containerStyle={styles.stamp} />}
        <Typography.Display4 numberOfLines={1} style={styles.title}>
          {item.title || ' '}
        </Typography.Display4>
      </View>
    </Card>
  )
}

const styles = StyleSheet.create(({ opacity, placeholder, spacing: { gridSize } }) => ({
  card: { width: CARD_WIDTH },
  faded: { opacity: opacity.disabled / 100 },
  picture: { width: '100%', height: 'auto', aspectRatio: 16 / 9, backgroundColor: placeholder },
  body: { gap: gridSize(), padding: gridSize(2) },
  stamp: { alignSelf: 'flex-start' },
  title: { fontWeight: 'bold' },
}))
