import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Image } from '@/design-system/atoms/Image'
import { LinearGradient } from '@/design-system/atoms/LinearGradient'

/** What lies behind the texts of a rank: its artwork, shaded so that white can be read on it, or the brand's colours. */
export const RankBackdrop = ({ artwork, height }: { artwork: { uri?: string }; height: number }) =>
  artwork.uri ? (
    <>
      <Image source={artwork} width={640} height={height} style={styles.artwork} />
      <View style={styles.shade} />
    </>
  ) : (
    <LinearGradient type="brand" />
  )

const styles = StyleSheet.create(({ color }) => ({
  artwork: { position: 'absolute', inset: 0, width: 'auto', height: 'auto' },
  shade: { position: 'absolute', inset: 0, opacity: 0.4, backgroundColor: color['dark-constant'] },
}))
