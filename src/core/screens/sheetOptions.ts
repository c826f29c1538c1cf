import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'

type Options = Readonly<NativeStackNavigationOptions>

/** Heights are fractions of the screen; a sheet opens at the first. */
const HALF_AND_FULL = [0.6, 0.95]
export const FULL = [0.95]
/** On tablets a sheet is no wider than what the eye takes in. */
export const SHEET_MAX_WIDTH = 640

/** What all sheets begin with: as high as their content, with a handle to swipe them down. */
export const FORM_SHEET_SCREEN_OPTIONS: Options = {
  presentation: 'formSheet',
  sheetAllowedDetents: 'fitToContents',
  sheetGrabberVisible: true,
  // If the height changed again during this animation, the sheet would stay below its place, with its last buttons.
  sheetResizeAnimationEnabled: false,
  gestureEnabled: true,
  // The countdowns of a sheet must go on while another sheet lies above it.
  freezeOnBlur: false,
  header: undefined,
  headerShown: false,
}

/** For a sheet with a header of its own. */
export const FORM_SHEET_HEADER_OPTIONS: Options = { sheetAllowedDetents: HALF_AND_FULL, sheetGrabberVisible: false }

/** For lists. A main button would lie below the part in sight, which only a dragging finger can change. */
export const HALF_SHEET_OPTIONS: Options = { sheetAllowedDetents: HALF_AND_FULL }
