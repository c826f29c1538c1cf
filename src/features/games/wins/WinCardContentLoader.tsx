import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Card } from '@/design-system/components/Card'
import { FontStylesV2 } from '@/theme'
import { getImageWidth, WIN_CARD_HEIGHT, WIN_CARD_IMAGE_SIZE } from './winCards'

type WinCardContentLoaderProps = { variant?: string | null; style?: StyleProp<ViewStyle> }

export const WinCardContentLoader = ({ variant, style }: WinCardContentLoaderProps) => (
  <Card style={style} contentContainerStyle={styles.row}>
    <View style={[styles.block, { width: getImageWidth(variant) }]} />
    <View style={styles.texts}>
      <View style={[styles.bar, styles.amount]} />
      <View style={[styles.bar, styles.name]} />
      <View style={[styles.bar, styles.stake]} />
    </View>
  </Card>
)

const styles = StyleSheet.create(({ color: { surface }, radius, spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', alignItems: 'center', height: WIN_CARD_HEIGHT },
  block: { height: WIN_CARD_IMAGE_SIZE, borderRadius: radius.thumbnail, backgroundColor: surface.tertiary },
  texts: { flex: 1, gap: gridSize(0.5), padding: gridSize(1.5) },
  bar: { borderRadius: radius.full, backgroundColor: surface.tertiary },
  amount: { width: gridSize(16), height: FontStylesV2.Display4.lineHeight },
  name: { height: FontStylesV2.Subtitle1.lineHeight, marginRight: gridSize(6) },
  stake: { height: FontStylesV2.Subtitle2.lineHeight },
}))
