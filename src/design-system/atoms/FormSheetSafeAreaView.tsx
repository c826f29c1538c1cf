import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { SafeAreaView } from '@/platform/SafeAreaView'

/** Keeps loose parts of a form sheet clear of the screen's sides. */
export function FormSheetSafeAreaView({ style, ...rest }: ComponentProps<typeof SafeAreaView>) {
  return <SafeAreaView edges={['left', 'right']} {...rest} style={[styles.view, style]} />
}

const styles = StyleSheet.create({ view: { flex: 0, flexBasis: 'auto' } })
