import type { ReactNode } from 'react'
import type { Edges } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { SafeAreaView } from '@/platform/SafeAreaView'

/** Holds what shows in the place of an outside page: a spinner, an error or a locked feature. */
export const FullScreen = ({ children, edges }: { children?: ReactNode; edges?: Edges }) => (
  <SafeAreaView edges={edges} style={styles.screen}>
    {children}
  </SafeAreaView>
)

const styles = StyleSheet.create(({ color }) => ({ screen: { flex: 1, backgroundColor: color.surface.root } }))
