import { useWindowDimensions, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { isPhoneWidth } from '@/common/banners/bannerSizes'
import { useSideMargins } from '@/design-system/hooks/useSideMargins'
import {
  CARD_ASPECT_RATIO,
  CARD_PADDING_TABLET_GRIDSIZE,
  MEDIA_ASPECT_RATIO,
  MEDIA_WIDTH_TABLET,
} from './gameHighlightLayout'

/** As large as the card that is on its way. */
export function GameHighlightSectionContentLoader() {
  const sideMargins = useSideMargins()
  const isPhone = isPhoneWidth(useWindowDimensions().width)
  return (
    <View
      aria-busy
      testID="GameHighlightSectionContentLoader"
      style={[styles.card, sideMargins, isPhone ? styles.phone : styles.tablet]}
    >
      {!isPhone && <View style={styles.media} />}
    </View>
  )
}

const styles = StyleSheet.create(({ placeholder, radius, spacing: { gridSize } }) => ({
  card: { marginVertical: gridSize(), borderRadius: radius.brand, backgroundColor: placeholder },
  phone: { aspectRatio: CARD_ASPECT_RATIO },
  tablet: { padding: gridSize(CARD_PADDING_TABLET_GRIDSIZE) },
  media: { width: MEDIA_WIDTH_TABLET, aspectRatio: MEDIA_ASPECT_RATIO },
}))
