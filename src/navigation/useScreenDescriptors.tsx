import { featureFlags } from 'react-native-screens'
import { AnnouncedPage } from './AnnouncedPage'
import { getOpening } from './getOpening'
import type { UseScreenDescriptors } from './ScreenDescriptors.types'
import { SheetPanel } from './SheetPanel'

// When the phone is turned, the library would forget the sizes of all screens, and those below the open one never tell it
// theirs again. Once drawn anew, they would take their controls for lower than they are, and ignore most presses.
featureFlags.experiment.androidResetScreenShadowStateOnOrientationChangeEnabled = false

type Descriptor = ReturnType<UseScreenDescriptors>[string]

/** The library draws a page anew whenever it gets another descriptor, so each page keeps its own. */
const pages = new WeakMap<Descriptor, Descriptor>()

export const useScreenDescriptors: UseScreenDescriptors = ({ state, descriptors }) => {
  return Object.fromEntries(
    Object.entries(descriptors).map(([key, descriptor]) => {
      const { options, navigation, render } = descriptor
      if (options.presentation !== 'formSheet') {
        const opening = getOpening(state, descriptors, key)
        const asPage = pages.get(descriptor) ?? {
          ...descriptor,
          render: () => <AnnouncedPage {...opening}>{render()}</AnnouncedPage>,
        }
        pages.set(descriptor, asPage)
        return [key, asPage]
      }
      const asSheet: typeof descriptor = {
        ...descriptor,
        // The library's sheet is always as wide as the window, and keeps the colour with which it has opened.
        options: { ...options, contentStyle: CLEAR, sheetElevation: 0 },
        render: () => (
          <SheetPanel title={options.title} hasHandle={options.sheetGrabberVisible} onClose={navigation.goBack}>
            {render()}
          </SheetPanel>
        ),
      }
      return [key, asSheet]
    }),
  )
}

const CLEAR = { backgroundColor: 'transparent' }
