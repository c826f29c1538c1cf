import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { SafeAreaView } from '@/platform/SafeAreaView'

/** Holds what shows in the place of an outside page: a spinner or an error. */
export const FullScreen = ({ children }: { children?: ReactNode }) => (
  <SafeAreaView style={styles.screen}>{children}</SafeAreaView>
)

const styles = StyleSheet.create(({ color }) => ({ screen: { flex: 1, backgroundColor: color.surface.root } }))
