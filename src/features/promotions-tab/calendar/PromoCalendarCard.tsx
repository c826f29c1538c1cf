import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import type { PromotionItemFragment } from '@/core/contentful/documents/pages'
import { Image } from '@/design-system/atoms/Image'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { useOpenPromotion } from './useOpenPromotion'

export const CARD_WIDTH = 252
export const IMAGE_ASPECT_RATIO = 311 / 175

export type PromoCalendarCardProps = {
  item: PromotionItemFragment
  /** The hours in which it runs. */
  timeRange?: string
  /** Brings a button of its own, which screen readers then find instead of the card. */
  footer?: ReactNode
}

const forFingersOnly = { accessible: false, role: undefined } as const

/** A promotion that runs at set hours. */
export function PromoCalendarCard({ item, timeRange, footer }: PromoCalendarCardProps) {
  const open = useOpenPromotion(item)
  return (
    <Card enableGutters {...(footer ? forFingersOnly : undefined)} onPress={open} style={styles.card}>
      <Image source={{ uri: item.image?.url }} width={CARD_WIDTH} height={0} style={styles.picture} />
      <Typography.Display6 numberOfLines={1} style={styles.title}>
        {item.title || ' '}
      </Typography.Display6>
      {!!timeRange && (
        <Typography.Subtitle1 numberOfLines={1} style={styles.bold}>
          {timeRange}
        </Typography.Subtitle1>
      )}
      {footer}
    </Card>
  )
}

const styles = StyleSheet.create(({ placeholder, radius, spacing: { gridSize } }) => ({
  card: { width: CARD_WIDTH },
  picture: {
    width: '100%',
    height: 'auto',
    aspectRatio: IMAGE_ASPECT_RATIO,
    borderRadius: radius.sm,
    backgroundColor: placeholder,
  },
  title: { marginTop: gridSize(), fontWeight: 'bold' },
  bold: { fontWeight: 'bold' },
}))
