import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'

/** Rows inside a card with gutters: they reach the card's edges, so that the whole width takes presses. */
export function List({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) {
  return <View style={[styles.list, style]}>{children}</View>
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({ list: { marginHorizontal: -gridSize(2) } }))
