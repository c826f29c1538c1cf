import type { Edge } from 'react-native-safe-area-context'

// Heights in grid units.

/** Lower screens show the header beside the body, if they are also wider than the next figure. */
export const COLUMN_LAYOUT_MIN_SCREEN_HEIGHT_GRIDSIZE = 75
export const ROW_LAYOUT_MIN_SCREEN_WIDTH_GRIDSIZE = 60
export const BACKGROUND_IMAGE_COLUMN_HEIGHT_GRIDSIZE = 33
export const LOGO_HEIGHT_GRIDSIZE = 3
export const RETENTION_IMAGE_HEIGHT_GRIDSIZE = 22.5
export const RETENTION_IMAGE_ROW_ANDROID_HEIGHT_GRIDSIZE = 18

export const RETENTION_IMAGE_ASPECT_RATIO = 16 / 9
export const RIGHT_EDGE: Edge[] = ['right']

/** A sheet leaves a strip of the screen above it free. */
export const MAX_SHEET_SHARE = 0.95
