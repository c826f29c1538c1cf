import { Children, Fragment, type ReactNode } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Divider } from '@/design-system/atoms/Divider'

const ROW_FROM_WIDTH = 600

export const useIsRowLayout = () => useWindowDimensions().width > ROW_FROM_WIDTH

/** The figures of a session: side by side where the window is wide, else below one another. */
export function SessionFigures({ children }: { children: ReactNode }) {
  const isRow = useIsRowLayout()
  return (
    <View style={[styles.figures, isRow && styles.row]}>
      {Children.map(children, (figure, index) => (
        <Fragment key={index}>
          {isRow && index > 0 && <Divider direction="Vertical" />}
          <View style={isRow && styles.share}>{figure}</View>
        </Fragment>
      ))}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  figures: { gap: gridSize(2) },
  row: { flexDirection: 'row' },
  share: { flex: 1 },
}))
