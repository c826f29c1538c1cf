import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs'
import { type ReactNode, type Ref, use } from 'react'
import type { ScrollView, ScrollViewProps } from 'react-native'
import type { Edge } from 'react-native-safe-area-context'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'
import { KeyboardAwareScrollView } from '@/platform/KeyboardAwareScrollView'
import { SafeAreaView } from '@/platform/SafeAreaView'

type SafeAreaScrollViewProps = ScrollViewProps & {
  ref?: Ref<ScrollView>
  /** The heading above the content. */
  header?: string
  disableGutters?: boolean
  edges?: readonly Edge[]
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
  // Without the tab bar, the system's own bar would lie over the end of the page.
  const isAboveTabBar = use(BottomTabBarHeightContext) !== undefined
  const clearEdges: readonly Edge[] = isAboveTabBar || edges.includes('bottom') ? edges : [...edges, 'bottom']

  return (
    <KeyboardAwareScrollView
      keyboardShouldPersistTaps="handled"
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
      <SafeAreaView edges={clearEdges} style={styles.safeArea}>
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
