import type { ReactNode } from 'react'
import { useWindowDimensions } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Image } from '@/design-system/atoms/Image'
import { type PromotionItem, PromotionItemCard } from './PromotionItemCard'

const PICTURE_HEIGHT = 112
/** Cards stand side by side in a wider window. */
const MAX_WIDTH = 640

type PromotionCardProps = {
  item?: PromotionItem | null
  /** Lies over the picture. */
  Badge?: ReactNode
}

/** A promotion that editors have written. */
export function PromotionCard({ item, Badge }: PromotionCardProps) {
  const width = Math.min(useWindowDimensions().width, MAX_WIDTH)
  return (
    <PromotionItemCard item={item} caption={item?.description || ' '}>
      <Image source={{ uri: item?.image?.url }} width={width} height={PICTURE_HEIGHT} style={styles.picture} />
      {Badge}
    </PromotionItemCard>
  )
}

const styles = StyleSheet.create(({ color }) => ({
  picture: { width: '100%', backgroundColor: color.surface.tertiary },
}))
