import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'

/** The answers below a message: as wide as a phone, also on a tablet. */
export const ButtonColumn = ({ children }: { children?: ReactNode }) => <View style={styles.column}>{children}</View>

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  column: { alignSelf: 'center', width: '100%', maxWidth: gridSize(50), gap: gridSize() },
}))
