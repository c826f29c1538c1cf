import type { ReactNode } from 'react'
import { View } from 'react-native'
import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'

/** Keeps what stands in the lobby off the edges of the screen. */
export function SideMargins({ children }: { children: ReactNode }) {
  return <View style={styles.margins(useSafeAreaInsets())}>{children}</View>
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  margins: ({ left, right }: EdgeInsets) => ({ marginLeft: gridSize(2) + left, marginRight: gridSize(2) + right }),
}))
