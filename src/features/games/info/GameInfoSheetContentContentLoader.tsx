import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { BUTTON_HEIGHT_GRIDSIZE } from '@/design-system/atoms/Button'
import { FormSheetSafeAreaView } from '@/design-system/atoms/FormSheetSafeAreaView'
import { LOGO_HEIGHT_GRIDSIZE, RIGHT_EDGE } from './gameInfoLayout'

/** The body's outline, where the sheet has no game to show. */
export const GameInfoSheetContentContentLoader = ({ rowLayout }: { rowLayout: boolean }) => (
  <FormSheetSafeAreaView edges={rowLayout ? RIGHT_EDGE : undefined} style={[styles.content, rowLayout && styles.side]}>
    <View style={[styles.block, styles.studio]} />
    <View style={[styles.block, styles.name]} />
    <View style={[styles.block, styles.facts]} />
    <View style={[styles.block, styles.toggle]} />
    <View style={[styles.block, styles.button]} />
    <View style={[styles.block, styles.button]} />
  </FormSheetSafeAreaView>
)

const styles = StyleSheet.create(({ placeholder, radius, spacing: { gridSize }, typography }) => ({
  content: { alignItems: 'center', gap: gridSize(), padding: gridSize(2) },
  side: { flex: 1 },
  block: { borderRadius: radius.stamp, backgroundColor: placeholder },
  studio: { width: '30%', height: gridSize(LOGO_HEIGHT_GRIDSIZE) },
  name: { width: '60%', height: typography.display3.lineHeight },
  facts: { width: '70%', height: typography.subtitle2.lineHeight + gridSize() },
  toggle: { width: '30%', height: gridSize(BUTTON_HEIGHT_GRIDSIZE) },
  button: { width: '100%', height: gridSize(BUTTON_HEIGHT_GRIDSIZE), borderRadius: radius.button },
}))
