import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'

/** The content of a help screen: on a tablet no wider than a text that reads well. */
export const HelpColumn = ({ children }: { children: ReactNode }) => <View style={styles.column}>{children}</View>

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  column: { flexGrow: 1, gap: gridSize(2), alignSelf: 'center', width: '100%', maxWidth: gridSize(89) },
}))
