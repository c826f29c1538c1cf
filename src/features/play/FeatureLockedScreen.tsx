import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { FeatureLocked } from '@/common/permissions/FeatureLocked'
import type { PermissionPreferenceProps } from '@/common/permissions/PermissionPreferenceCardContent'
import { Footer } from '@/common/web-pages/Footer'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'

/** Takes the place of a whole feature until the player has opted in to it. */
export function FeatureLockedScreen(props: PermissionPreferenceProps) {
  const { left, right } = useSafeAreaInsets()
  return (
    <SafeAreaScrollView contentContainerStyle={styles.content}>
      <FeatureLocked {...props} />
      <Footer style={styles.footer(left, right)} />
    </SafeAreaScrollView>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  content: { flexGrow: 1, paddingBottom: 0 },
  /** As wide as the screen, past the page's sides. */
  footer: (left: number, right: number) => ({
    marginTop: gridSize(4),
    marginLeft: -gridSize(2) - left,
    marginRight: -gridSize(2) - right,
  }),
}))
