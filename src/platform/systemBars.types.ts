/** How status and navigation bar look: the colour of their icons, and whether they show at all. */
export type SystemBarsEntry = { style: 'dark' | 'light'; hidden: boolean }

/** The wishes of all that is in sight: the last one's icons hold, and the bars hide as long as anybody asks for it. */
export type SystemBars = {
  push: (entry: SystemBarsEntry) => void
  /** Takes out this very entry, wherever it lies. */
  pop: (entry: SystemBarsEntry) => void
}
