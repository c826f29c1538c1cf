import { ActivityIndicator as NativeActivityIndicator, type ActivityIndicatorProps } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'

/** A spinner that fills its parent; a large one keeps room above and below. */
export function ActivityIndicator({ size = 'large', color, style, ...rest }: ActivityIndicatorProps) {
  const { icon } = useUnistyles().theme.color

  return (
    <NativeActivityIndicator
      accessible
      aria-busy
      {...rest}
      size={size}
      color={color ?? icon.primary}
      style={[styles.spinner, size === 'large' && styles.large, style]}
    />
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  spinner: { flex: 1 },
  large: { paddingVertical: gridSize(12) },
}))
