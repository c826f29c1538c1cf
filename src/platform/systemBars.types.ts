/** How status and navigation bar look: the colour of their icons, and whether they show at all. */
export type SystemBarsEntry = { style: 'dark' | 'light'; hidden: boolean }

/** A stack of wishes of which the last one holds. */
export type SystemBars = {
  push: (entry: SystemBarsEntry) => void
  /** Takes out this very entry, wherever it lies. */
  pop: (entry: SystemBarsEntry) => void
}
