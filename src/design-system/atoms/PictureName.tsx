import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Typography } from './Typography'

/** Stands in a box whose picture is missing, as large as the picture would be. */
export const PictureName = ({ name, style }: { name: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.box, style]}>
    <Typography.Display6 numberOfLines={3} style={styles.name}>
      {name}
    </Typography.Display6>
  </View>
)

const styles = StyleSheet.create(({ placeholder, spacing: { gridSize } }) => ({
  box: { alignItems: 'center', justifyContent: 'center', padding: gridSize(), backgroundColor: placeholder },
  name: { fontWeight: 'bold', textAlign: 'center' },
}))
