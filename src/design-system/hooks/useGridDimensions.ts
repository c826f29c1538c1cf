import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context'
import { useUnistyles } from 'react-native-unistyles'

type GridOptions = {
  gap?: number
  /** In points: where cards would be wider, the grid takes another column. */
  maxCardWidth?: number
  minNumColumns?: number
  containerMarginHorizontalGridSize?: number
}

/** The columns of a grid of cards that fills the width of the window. */
export function useGridDimensions({
  gap = 16,
  maxCardWidth = 320,
  minNumColumns = 2,
  containerMarginHorizontalGridSize = 2,
}: GridOptions = {}) {
  const { gridSize } = useUnistyles().theme.spacing
  const safeAreaInsets = useSafeAreaInsets()
  const { width } = useSafeAreaFrame()

  const usableWidth =
    width - safeAreaInsets.left - safeAreaInsets.right - gridSize(2 * containerMarginHorizontalGridSize)
  const numColumns = Math.max(minNumColumns, Math.ceil(usableWidth / maxCardWidth))
  const itemWidth = Math.floor((usableWidth - gap * (numColumns - 1)) / numColumns)

  return { numColumns, itemWidth, safeAreaInsets }
}
