import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'

type PromotionLockOverlayProps = {
  label: string
  /** What opens it. */
  keyText: string
  children?: ReactNode
}

/** Covers the picture of a promotion that the player cannot have yet; presses go through to the picture. */
export const PromotionLockOverlay = ({ label, keyText, children }: PromotionLockOverlayProps) => (
  <View style={styles.backdrop}>
    <View style={styles.box}>
      <IconSvg source={IconSource.LockOutline} />
      <Typography.Subtitle1 numberOfLines={1}>{label}</Typography.Subtitle1>
      <View style={styles.key}>
        <Typography.Display5 numberOfLines={2} style={styles.keyText}>
          {keyText}
        </Typography.Display5>
        {children}
      </View>
    </View>
  </View>
)

const styles = StyleSheet.create(({ color: { surface }, radius, spacing: { gridSize } }) => ({
  backdrop: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: surface.overlay,
    pointerEvents: 'none',
  },
  box: {
    minWidth: '70%',
    maxWidth: '92%',
    alignItems: 'center',
    gap: gridSize(0.5),
    paddingHorizontal: gridSize(2),
    paddingVertical: gridSize(1.5),
    borderRadius: radius.brand,
    backgroundColor: surface['main-primary'],
  },
  key: { flexDirection: 'row', alignItems: 'center', gap: gridSize(0.5), maxWidth: '100%' },
  keyText: { flexShrink: 1, fontWeight: 'bold', textAlign: 'center' },
}))
