import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Card } from '@/design-system/components/Card'

/** Stands for an item on its way. */
export const ZentmartItemCardContentLoader = () => (
  <Card style={styles.card} contentContainerStyle={styles.row}>
    <View style={styles.picture} />
    <View style={styles.texts}>
      <View style={[styles.line, styles.title]} />
      <View style={[styles.line, styles.price]} />
    </View>
  </Card>
)

const styles = StyleSheet.create(({ color, placeholder, radius, spacing: { gridSize } }) => ({
  card: { flex: 1, margin: gridSize() },
  row: { flexDirection: 'row' },
  picture: { flexShrink: 1, width: 156, height: 104, backgroundColor: placeholder },
  texts: { flex: 1, minWidth: gridSize(23), gap: gridSize(), padding: gridSize(2) },
  line: { height: 20, borderRadius: radius.sm, backgroundColor: color.surface.tertiary },
  title: { width: '60%' },
  price: { width: '40%' },
}))
