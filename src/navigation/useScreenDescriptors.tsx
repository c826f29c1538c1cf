import { useWindowDimensions } from 'react-native'
import { SHEET_MAX_WIDTH } from '@/core/screens/sheetOptions'
import type { UseScreenDescriptors } from './ScreenDescriptors.types'
import { SheetPanel } from './SheetPanel'

/** Left to itself, the library stops all screens that are more than one below the top, in sight or not. */
export const useScreenDescriptors: UseScreenDescriptors = ({ state, descriptors, covered }) => {
  const isWide = useWindowDimensions().width > SHEET_MAX_WIDTH
  const topKey = state.routes[state.index]?.key

  return Object.fromEntries(
    Object.entries(descriptors).map(([key, descriptor]) => {
      const { options, navigation, render } = descriptor
      if (options.presentation === 'formSheet') {
        const asSheet: typeof descriptor = {
          ...descriptor,
          // The library's sheet is always as wide as the window.
          options: isWide ? { ...options, contentStyle: CLEAR, sheetElevation: 0 } : options,
          render: () => (
            <SheetPanel hasHandle={options.sheetGrabberVisible} onClose={navigation.goBack}>
              {render()}
            </SheetPanel>
          ),
        }
        return [key, asSheet]
      }
      const isBelowSheet = key !== topKey && !covered.has(key)
      return [key, isBelowSheet ? { ...descriptor, options: { ...options, freezeOnBlur: false } } : descriptor]
    }),
  )
}

const CLEAR = { backgroundColor: 'transparent' }
