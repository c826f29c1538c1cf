import type { SystemBars } from './systemBars.types'

/** A page has no say over the bars of the browser. */
export const systemBars: SystemBars = { push: () => {}, pop: () => {} }
