import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ListItem } from '@/design-system/components/ListItem'

/** A fact of a tournament that is still on its way. */
export const TournamentInfoRowLoader = () => (
  <ListItem disableGutters disabled accessible={false}>
    <View style={[styles.block, styles.icon]} />
    <View style={styles.labelPlace}>
      <View style={[styles.block, styles.label]} />
    </View>
    <View style={[styles.block, styles.value]} />
  </ListItem>
)

const styles = StyleSheet.create(({ placeholder, radius, typography, spacing: { gridSize } }) => ({
  block: { height: gridSize(2), borderRadius: radius.sm, backgroundColor: placeholder },
  icon: { width: gridSize(3), height: gridSize(3) },
  labelPlace: { flex: 1, justifyContent: 'center', height: typography.display6.lineHeight },
  label: { width: '70%' },
  value: { width: '30%' },
}))
