import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'

/** Name and kind of a tournament that is still on its way. */
export const TournamentInfoHeaderLoader = () => (
  <View>
    <View style={[styles.bar, styles.name]} />
    <View style={[styles.bar, styles.kind]} />
  </View>
)

const styles = StyleSheet.create(({ placeholder, radius, typography }) => ({
  bar: { borderRadius: radius.sm, backgroundColor: placeholder },
  name: { width: '75%', height: typography.display6.lineHeight },
  kind: { width: '40%', height: typography.subtitle1.lineHeight },
}))
