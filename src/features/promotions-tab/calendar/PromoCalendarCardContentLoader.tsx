import { View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { BUTTON_HEIGHT_GRIDSIZE } from '@/design-system/atoms/Button'
import { Card } from '@/design-system/components/Card'
import { CARD_WIDTH, IMAGE_ASPECT_RATIO } from './PromoCalendarCard'

/** A promotion that is still on its way; with a footer where its card will have a button. */
export function PromoCalendarCardContentLoader({ withFooter = false }: { withFooter?: boolean }) {
  const bar = (line: ViewStyle, width: ViewStyle['width']) => (
    <View style={line}>
      <View style={[styles.bar, { width }]} />
    </View>
  )
  return (
    <Card enableGutters style={styles.card}>
      <View style={styles.picture} />
      {bar(styles.title, '70%')}
      {bar(styles.text, '45%')}
      {withFooter && (
        <>
          <View style={styles.button} />
          {bar(styles.timer, '55%')}
        </>
      )}
    </Card>
  )
}

const styles = StyleSheet.create(({ placeholder, radius, typography, spacing: { gridSize } }) => ({
  card: { width: CARD_WIDTH },
  picture: { aspectRatio: IMAGE_ASPECT_RATIO, borderRadius: radius.sm, backgroundColor: placeholder },
  title: { height: typography.display6.lineHeight, marginTop: gridSize(), paddingVertical: gridSize(0.5) },
  text: { height: typography.subtitle1.lineHeight, paddingVertical: gridSize(0.5) },
  button: {
    height: gridSize(BUTTON_HEIGHT_GRIDSIZE),
    marginVertical: gridSize(),
    borderRadius: radius.sm,
    backgroundColor: placeholder,
  },
  timer: { alignItems: 'center', height: typography.subtitle1.lineHeight, paddingVertical: gridSize(0.5) },
  bar: { flex: 1, borderRadius: radius.sm, backgroundColor: placeholder },
}))
