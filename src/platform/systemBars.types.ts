/** How status and navigation bar look: the colour of their icons, and whether they show at all. */
export type SystemBarsEntry = { style: 'dark' | 'light'; hidden: boolean }

/**
 * The entries of all screens in view. The last one decides the colour of the icons, and the bars are hidden as long as
 * any entry asks for it.
 */
export type SystemBars = {
  push: (entry: SystemBarsEntry) => void
  /** Takes out this very entry, wherever it lies. */
  pop: (entry: SystemBarsEntry) => void
}
