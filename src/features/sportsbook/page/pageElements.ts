import { LayoutCssVariable } from './LayoutCssVariable'

export const ALTENAR_SPORTBOOK_ID = 'altenar-sportbook'
export const ALTENAR_FOOTER_ID = 'footer'
export const ALTENAR_FOOTER_IFRAME_ID = 'footer-iframe'
export const CURRENT_TIME_ID = 'current-time'
export const SESSION_START_TIME_ID = 'session-start-time'
export const LAST_LOGIN_TIME_ID = 'last-login-time'
export const JACKPOT_BANNER_OPEN_HEIGHT = '100vw'

export const AppearanceAttribute = {
  /** On the root: the appearance in force. */
  Root: 'data-qv-appearance',
  /** On any element that shows in one appearance only. */
  Only: 'data-qv-appearance-only',
} as const

/** A length in grid units, which the page takes from its own style sheet. */
export const gridSize = (factor = 1) => `calc(${factor} * var(${LayoutCssVariable.GridSize}))`
