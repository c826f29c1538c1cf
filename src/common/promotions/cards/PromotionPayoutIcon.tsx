import type { ColorValue } from 'react-native'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Image } from '@/design-system/atoms/Image'
import type { IconSource } from '@/design-system/icons'

export type PromotionPayoutIconProps = {
  icon: IconSource
  /** The picture of a currency of our own, in place of the icon. */
  imageSource?: string | null
  color?: ColorValue
  size?: number
}

/** What a promotion pays out in. */
export const PromotionPayoutIcon = ({ icon, imageSource, color, size = 24 }: PromotionPayoutIconProps) =>
  imageSource ? (
    <Image source={{ uri: imageSource }} width={size} height={size} resizeMode="contain" />
  ) : (
    <IconSvg source={icon} color={color} size={size} />
  )
