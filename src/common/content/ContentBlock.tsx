import type { ReactNode } from 'react'
import { View } from 'react-native'
import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'

type ContentBlockProps = {
  /** Within a text or beside one, where the parent keeps the content off the edges. */
  embedded?: boolean
  children?: ReactNode
}

/** The column in which the blocks of a page lie, one below the other. */
export function ContentBlock({ embedded = false, children }: ContentBlockProps) {
  const insets = useSafeAreaInsets()
  return <View style={[styles.block, !embedded && styles.inset(insets)]}>{children}</View>
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  block: { gap: gridSize(2) },
  inset: ({ left, right }: EdgeInsets) => ({
    alignSelf: 'center',
    width: '100%',
    maxWidth: gridSize(89) + left + right,
    paddingLeft: gridSize(2) + left,
    paddingRight: gridSize(2) + right,
  }),
}))
