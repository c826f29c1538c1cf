/** Custom properties of the page; a change of them never loads it again. */
export const LayoutCssVariable = {
  InsetLeft: '--qv-inset-left',
  InsetRight: '--qv-inset-right',
  InsetBottom: '--qv-inset-bottom',
  SportbookMinHeight: '--qv-sportbook-min-height',
  SportbookBackground: '--qv-sportbook-background',
  SessionTimerBackground: '--qv-session-timer-background',
  SessionTimerText: '--qv-session-timer-text',
  GridSize: '--qv-grid-size',
} as const
export type LayoutCssVariable = (typeof LayoutCssVariable)[keyof typeof LayoutCssVariable]
