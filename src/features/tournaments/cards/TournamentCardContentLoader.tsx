import { memo } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { PromotionPicture } from '@/common/promotions/cards/PromotionPicture'
import { BUTTON_HEIGHT_GRIDSIZE } from '@/design-system/atoms/Button'
import { Card } from '@/design-system/components/Card'

type TournamentCardContentLoaderProps = { width: number; style?: StyleProp<ViewStyle> }

/** The place of a tournament that is still on its way. */
export const TournamentCardContentLoader = memo(function TournamentCardContentLoader({
  width,
  style,
}: TournamentCardContentLoaderProps) {
  return (
    <Card enableGutters style={[{ width }, style]} contentContainerStyle={styles.content}>
      <PromotionPicture style={styles.picture} />
      <View style={[styles.bar, styles.name]} />
      <View style={[styles.bar, styles.kind]} />
      <View style={[styles.bar, styles.button]} />
      <View style={[styles.bar, styles.timer]} />
    </Card>
  )
})

const styles = StyleSheet.create(({ placeholder, radius, typography, spacing: { gridSize } }) => ({
  content: { gap: gridSize() },
  picture: { borderRadius: radius.sm },
  bar: { borderRadius: radius.sm, backgroundColor: placeholder },
  name: { width: '70%', height: typography.display6.lineHeight },
  kind: { width: '45%', height: typography.subtitle1.lineHeight },
  button: { height: gridSize(BUTTON_HEIGHT_GRIDSIZE), marginTop: gridSize() },
  timer: { alignSelf: 'center', width: '55%', height: typography.subtitle1.lineHeight },
}))
