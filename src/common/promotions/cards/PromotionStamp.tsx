import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { LinearGradient } from '@/design-system/atoms/LinearGradient'
import { Typography } from '@/design-system/atoms/Typography'
import { PromotionPayoutIcon, type PromotionPayoutIconProps } from './PromotionPayoutIcon'

type PromotionStampProps = Pick<PromotionPayoutIconProps, 'icon' | 'imageSource'> & {
  label: string
  /** Draws the stamp in plain colours, so that nobody takes it for the button right below it. */
  isQuiet?: boolean
  isDisabled?: boolean
  style?: StyleProp<ViewStyle>
}

/** The amount that a promotion pays out. */
export function PromotionStamp({
  label,
  icon,
  imageSource,
  isQuiet = false,
  isDisabled = false,
  style,
}: PromotionStampProps) {
  const { text, icon: iconColor } = useUnistyles().theme.color
  const isPlain = isQuiet || isDisabled
  return (
    <View style={[styles.stamp, isQuiet && styles.quiet, isDisabled && styles.disabled, style]}>
      {!isPlain && <LinearGradient type="primary" />}
      <Typography.Subtitle2 style={[styles.label, { color: isPlain ? text.primary : text.action['on-primary'] }]}>
        {label}
      </Typography.Subtitle2>
      <PromotionPayoutIcon
        icon={icon}
        imageSource={imageSource}
        color={isPlain ? iconColor.primary : iconColor.action['on-primary']}
      />
    </View>
  )
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  stamp: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    gap: gridSize(0.5),
    paddingHorizontal: gridSize(),
    paddingVertical: gridSize(0.5),
    borderRadius: radius.stamp,
    backgroundColor: color.surface['brand-secondary'],
  },
  quiet: { backgroundColor: color.surface.secondary },
  disabled: { backgroundColor: color.surface.action.disabled },
  label: { flexShrink: 1, fontWeight: 'bold', textAlign: 'center' },
}))
