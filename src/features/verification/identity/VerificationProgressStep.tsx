import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import type { IconSource } from '@/design-system/icons'

export type VerificationProgressStepProps = {
  icon: IconSource
  iconVariant: 'completed' | 'active' | 'activeError' | 'inactive'
  title: string
  subtitle?: string
  /** The line to the next step; the last one has none. */
  connectorVariant?: 'completed' | 'muted'
}

const states = { completed: 'success', active: 'info', activeError: 'error' } as const

export function VerificationProgressStep({
  icon,
  iconVariant,
  title,
  subtitle,
  connectorVariant,
}: VerificationProgressStepProps) {
  const { color, onState } = useUnistyles().theme
  const state = iconVariant === 'inactive' ? undefined : states[iconVariant]
  const ground = state ? color.surface[`${state}-primary`] : color.surface.action.disabled
  return (
    <View style={styles.step}>
      <View style={styles.track}>
        <View style={[styles.badge, { backgroundColor: ground }]}>
          <IconSvg source={icon} size={16} color={state ? onState[state] : color.icon.action.disabled} />
        </View>
        {connectorVariant && <View style={[styles.connector, connectorVariant === 'completed' && styles.passed]} />}
      </View>
      <View style={[styles.texts, connectorVariant && styles.spaced]}>
        <Typography.Display6>{title}</Typography.Display6>
        {!!subtitle && <Typography.Subtitle1 type="tertiary">{subtitle}</Typography.Subtitle1>}
      </View>
    </View>
  )
}

const styles = StyleSheet.create(({ color: { border }, radius, spacing: { gridSize } }) => ({
  step: { flexDirection: 'row', gap: gridSize(2) },
  track: { alignItems: 'center' },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: gridSize(4),
    height: gridSize(4),
    borderRadius: radius.full,
  },
  connector: { flex: 1, width: gridSize(0.5), minHeight: gridSize(3), backgroundColor: border.action.disabled },
  passed: { backgroundColor: border.success },
  texts: { flex: 1, justifyContent: 'center', gap: gridSize(0.5), minHeight: gridSize(4) },
  spaced: { paddingBottom: gridSize(2) },
}))
