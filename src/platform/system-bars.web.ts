import type { SystemBars } from './system-bars.types'

/** A page has no say over the bars of the browser. */
export const systemBars: SystemBars = { push: () => {}, pop: () => {} }
