import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Image } from '@/design-system/atoms/Image'
import { Typography } from '@/design-system/atoms/Typography'
import { PromotionCardImage } from './PromotionCardImage'
import { PromotionProgress, type PromotionProgressProps } from './PromotionProgress'

/** A promotion in a list, built from the parts below it. */
export const PromotionCard = ({ children }: { children?: ReactNode }) => <View style={styles.card}>{children}</View>

type TitleProps = {
  title: string
  caption?: string
  /** The address of a small picture. */
  icon?: string | null
  iconThumbHash?: string | null
  children?: ReactNode
}

const ICON_SIZE = 44

const PromotionCardTitle = ({ title, caption, icon, iconThumbHash, children }: TitleProps) => (
  <View style={styles.titleRow}>
    {!!icon && (
      <View style={styles.tile}>
        <Image
          source={{ uri: icon }}
          thumbHash={iconThumbHash}
          width={ICON_SIZE}
          height={ICON_SIZE}
          resizeMode="contain"
          style={styles.icon}
        />
      </View>
    )}
    <View style={styles.titles}>
      <Typography.Display6 style={styles.bold}>{title}</Typography.Display6>
      {!!caption && (
        <Typography.Subtitle1 type="tertiary" numberOfLines={3} style={styles.bold}>
          {caption}
        </Typography.Subtitle1>
      )}
    </View>
    {children}
  </View>
)

const PromotionCardProgress = ({ children, ...progress }: PromotionProgressProps & { children?: ReactNode }) => (
  <View style={styles.progress}>
    <PromotionProgress {...progress} />
    {children}
  </View>
)

PromotionCard.Image = PromotionCardImage
PromotionCard.Title = PromotionCardTitle
PromotionCard.Progress = PromotionCardProgress

const styles = StyleSheet.create(({ color, radius, shadows, spacing: { gridSize } }) => ({
  card: { gap: gridSize(2), marginBottom: gridSize(2), borderRadius: radius.brand },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: gridSize() },
  tile: {
    width: ICON_SIZE,
    height: ICON_SIZE,
    overflow: 'hidden',
    padding: gridSize(0.5),
    borderRadius: radius.md,
    backgroundColor: color.surface['main-primary'],
    ...shadows.default,
  },
  icon: { width: '100%', height: '100%' },
  titles: { flex: 1 },
  bold: { fontWeight: 'bold' },
  progress: { gap: gridSize() },
}))
