import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { useAnnouncement } from '@/design-system/hooks/useAnnouncement'
import { IconSource } from '@/design-system/icons'

const icons = { error: IconSource.ErrorFilled, warning: IconSource.Warning }

type PlayBannerProps = {
  variant: keyof typeof icons
  /** Read aloud when the banner comes up. */
  message: string
  children: ReactNode
}

/** A line across the top of the games and the sportsbook. */
export function PlayBanner({ variant, message, children }: PlayBannerProps) {
  const { surface, icon } = useUnistyles().theme.color
  useAnnouncement(message)
  return (
    <View role="status" style={[styles.banner, { backgroundColor: surface[`${variant}-tertiary`] }]}>
      <IconSvg source={icons[variant]} color={icon[`${variant}-primary`]} />
      <View style={styles.content}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  banner: { flexDirection: 'row', gap: gridSize(1.5), padding: gridSize(2) },
  content: { flex: 1, justifyContent: 'center' },
}))
