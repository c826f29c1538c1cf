import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Pressable } from '@/design-system/atoms/Pressable'
import { IconSource } from '@/design-system/icons'
import { PromotionFrozenOverlay, type PromotionFrozenOverlayProps } from '../freeze/PromotionFrozenOverlay'
import { usePromotionFreeze } from '../freeze/usePromotionFreeze'
import { PromotionPicture } from './PromotionPicture'

type PromotionCardImageProps = {
  image?: string | null
  thumbHash?: string | null
  style?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
  /** Opens the details. */
  onPress?: () => void
  /** What a press opens, for screen readers. */
  accessibilityLabel?: string
  /** For promotions that a freeze does not touch, such as claimed ones. */
  hideFrozenOverlay?: boolean
  frozenOverlay?: PromotionFrozenOverlayProps
  /** Drawn over the picture. */
  children?: ReactNode
}

/** The picture of a promotion, covered while promotions are frozen. */
export function PromotionCardImage({
  image,
  thumbHash,
  style,
  containerStyle,
  onPress,
  accessibilityLabel,
  hideFrozenOverlay = false,
  frozenOverlay,
  children,
}: PromotionCardImageProps) {
  const { color } = useUnistyles().theme
  const { isFrozen } = usePromotionFreeze()
  const isCovered = isFrozen && !hideFrozenOverlay

  return (
    <Pressable
      role={onPress && 'button'}
      // Screen readers take a button as one element, and the cover has a link of its own.
      accessible={!isCovered}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.frame, containerStyle]}
    >
      {/* As the label of the button it would hide the words on the picture from screen readers. */}
      <PromotionPicture image={image} thumbHash={thumbHash} accessibilityLabel={accessibilityLabel} style={style} />
      {isCovered && <PromotionFrozenOverlay {...frozenOverlay} />}
      {onPress && !isCovered && (
        <IconSvg source={IconSource.InfoFilled} color={color['white-constant']} size={20} style={styles.info} />
      )}
      {children}
    </Pressable>
  )
}

const styles = StyleSheet.create(({ placeholder, radius, spacing: { gridSize } }) => ({
  frame: { overflow: 'hidden', borderRadius: radius.brand, backgroundColor: placeholder },
  info: { position: 'absolute', top: gridSize(), right: gridSize(), opacity: 0.8 },
}))
