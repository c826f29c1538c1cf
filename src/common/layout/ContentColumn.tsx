import { View, type ViewProps } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'

/** The content of a screen: on a tablet no wider than what the eye takes in. */
export const ContentColumn = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.column, style]} />

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  column: { gap: gridSize(2), alignSelf: 'center', width: '100%', maxWidth: gridSize(80) },
}))
