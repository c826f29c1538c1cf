import { useWindowDimensions, View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { breakpoints } from '@/theme'

/** Marks a big win in the corner of its card; on the smallest phones its words would cover the amount. */
export function EpicWinStamp() {
  const { t } = useTranslation()
  const { highlightOnOverlay: color } = useUnistyles().theme
  const hasWords = useWindowDimensions().width >= breakpoints.regular.min['device-width'].xs
  const label = t('games.wins.epicWinStamp')
  return (
    <View accessibilityLabel={hasWords ? undefined : label} style={styles.stamp}>
      <IconSvg source={IconSource.SparkleFill} size={16} color={color} />
      {hasWords && <Typography.Subtitle2 style={[styles.label, { color }]}>{label}</Typography.Subtitle2>}
    </View>
  )
}

const styles = StyleSheet.create(({ color: { surface }, radius, spacing: { gridSize } }) => ({
  stamp: {
    position: 'absolute',
    top: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gridSize(0.5),
    paddingHorizontal: gridSize(),
    paddingVertical: gridSize(0.5),
    borderBottomLeftRadius: radius.brand,
    backgroundColor: surface.overlay,
  },
  label: { fontWeight: 'bold' },
}))
