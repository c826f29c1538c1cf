import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Card } from '@/design-system/components/Card'
import { ListItem } from '@/design-system/components/ListItem'

/** A promotion that is still on its way, as high as its card. */
export const PromoOverviewCardContentLoader = () => (
  <Card style={styles.card}>
    <View style={styles.picture} />
    <ListItem disabled accessible={false}>
      <View style={styles.texts}>
        <View style={[styles.bar, { width: '40%' }]} />
        <View style={[styles.bar, { width: '100%' }]} />
        <View style={[styles.bar, { width: '70%' }]} />
      </View>
      <ListItem.Chevron />
    </ListItem>
  </Card>
)

const styles = StyleSheet.create(({ placeholder, radius, typography, spacing: { gridSize } }) => ({
  card: { margin: gridSize() },
  picture: { height: gridSize(14), backgroundColor: placeholder },
  texts: {
    flex: 1,
    justifyContent: 'space-evenly',
    height: typography.display6.lineHeight + 2 * typography.subtitle2.lineHeight,
  },
  bar: { height: gridSize(1.5), borderRadius: radius.sm, backgroundColor: placeholder },
}))
