import { View, type ViewProps } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { LinearGradient } from './LinearGradient'

type RadioProps = ViewProps & { selected?: boolean; error?: boolean }

/** The circle of a single choice, to look at: the row around it is the control. */
export function Radio({ selected = false, error = false, style, ...rest }: RadioProps) {
  return (
    <View aria-hidden {...rest} style={[styles.ring, selected && styles.selected, error && styles.error, style]}>
      <View style={styles.dot}>{selected && <LinearGradient type="brand" />}</View>
    </View>
  )
}

const styles = StyleSheet.create(({ color: { border }, radius, spacing: { gridSize } }) => ({
  ring: {
    width: gridSize(2.5) - 2,
    height: gridSize(2.5) - 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    borderWidth: 1,
    borderColor: border.action['secondary-default'],
  },
  selected: { borderColor: border.action['active-default'] },
  error: { borderColor: border.error },
  dot: { width: gridSize(1.5), height: gridSize(1.5), overflow: 'hidden', borderRadius: radius.full },
}))
