import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'

type ScrollIndicatorViewProps = {
  showGradient: boolean
  containerStyle?: StyleProp<ViewStyle>
  gradientStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Fades out the lower edge of a list while more of it follows; `useScrollGradient` tells when. */
export function ScrollIndicatorView({
  showGradient,
  containerStyle,
  gradientStyle,
  children,
}: ScrollIndicatorViewProps) {
  const { root } = useUnistyles().theme.color.surface
  return (
    <View style={[styles.container, containerStyle]}>
      {children}
      {showGradient && (
        <View style={[styles.fade, gradientStyle]}>
          <LinearGradient colors={[`${root}00`, root]} style={StyleSheet.absoluteFill} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  container: { flex: 1 },
  fade: { position: 'absolute', right: 0, bottom: 0, left: 0, height: gridSize(12), pointerEvents: 'none' },
}))
