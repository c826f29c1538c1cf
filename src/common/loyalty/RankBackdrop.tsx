import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Image } from '@/design-system/atoms/Image'
import { LinearGradient } from '@/design-system/atoms/LinearGradient'
import type { useArrival } from '@/design-system/hooks/useArrival'

type RankBackdropProps = { artwork: { uri?: string }; height: number } & ReturnType<typeof useArrival>

/** What lies behind the texts of a rank: its artwork, shaded so that white can be read on it, or the brand's colours. */
export const RankBackdrop = ({ artwork, height, hasArrived, onLoad }: RankBackdropProps) => (
  <>
    {!hasArrived && <LinearGradient type="brand" />}
    {!!artwork.uri && <Image source={artwork} width={640} height={height} onLoad={onLoad} style={styles.artwork} />}
    {hasArrived && <View style={styles.shade} />}
  </>
)

const styles = StyleSheet.create(({ color }) => ({
  artwork: { position: 'absolute', inset: 0, width: 'auto', height: 'auto' },
  shade: { position: 'absolute', inset: 0, opacity: 0.4, backgroundColor: color['dark-constant'] },
}))
