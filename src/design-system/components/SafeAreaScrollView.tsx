import type { ReactNode, Ref } from 'react'
import type { ScrollView, ScrollViewProps } from 'react-native'
import type { Edges } from 'react-native-safe-area-context'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'
import { KeyboardAwareScrollView } from '@/platform/KeyboardAwareScrollView'
import { SafeAreaView } from '@/platform/SafeAreaView'

type SafeAreaScrollViewProps = ScrollViewProps & {
  ref?: Ref<ScrollView>
  /** The heading above the content. */
  header?: string
  disableGutters?: boolean
  edges?: Edges
  children?: ReactNode
}

/** The scrolling page of a screen. */
export function SafeAreaScrollView({
  header,
  disableGutters = false,
  edges = ['left', 'right'],
  style,
  contentContainerStyle,
  children,
  ...rest
}: SafeAreaScrollViewProps) {
  const { appearance } = useUnistyles().theme
  return (
    <KeyboardAwareScrollView
      indicatorStyle={appearance === 'dark' ? 'white' : 'black'}
      {...rest}
      style={[styles.background, style]}
      contentContainerStyle={[
        styles.background,
        styles.content,
        !disableGutters && styles.gutters,
        contentContainerStyle,
      ]}
    >
      <SafeAreaView edges={edges} style={styles.safeArea}>
        {!!header && <Typography.Display3 style={styles.header}>{header}</Typography.Display3>}
        {children}
      </SafeAreaView>
    </KeyboardAwareScrollView>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  background: { backgroundColor: color.surface.root },
  content: { flexGrow: 1 },
  gutters: { paddingTop: gridSize(2), paddingHorizontal: gridSize(2), paddingBottom: gridSize(4) },
  safeArea: { flexGrow: 1 },
  header: { marginBottom: gridSize(2), fontWeight: 'bold' },
}))
