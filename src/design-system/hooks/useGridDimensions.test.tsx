import { renderHook } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { useGridDimensions } from './useGridDimensions'

const wideCards = { maxCardWidth: 480, minNumColumns: 1 }

test.each([
  { width: 390, numColumns: 2, itemWidth: 171 },
  { width: 672, numColumns: 2, itemWidth: 312 },
  { width: 673, numColumns: 3, itemWidth: 203 },
  { width: 1024, numColumns: 4, itemWidth: 236 },
  { width: 1024, sideInset: 50, numColumns: 3, itemWidth: 286 },
  { width: 390, options: wideCards, numColumns: 1, itemWidth: 358 },
  { width: 1024, options: wideCards, numColumns: 3, itemWidth: 320 },
])('a window of $width has $numColumns columns of $itemWidth', ({ width, sideInset = 0, options, ...grid }) => {
  const initialMetrics = {
    frame: { x: 0, y: 0, width, height: 800 },
    insets: { top: 0, bottom: 0, left: sideInset, right: sideInset },
  }
  const { result } = renderHook(() => useGridDimensions(options), {
    wrapper: ({ children }) => <SafeAreaProvider initialMetrics={initialMetrics}>{children}</SafeAreaProvider>,
  })
  expect(result.current).toMatchObject(grid)
})
