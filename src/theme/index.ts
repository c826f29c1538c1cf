import './styleTag'
// Not re-exported from: the bundler drops a bare import whose module is also re-exported.
import './configureTheme'
import './focusRing'
import './fonts'

export { breakpoints } from './breakpoints'
export { hasThemeSwitching } from './hasThemeSwitching'
export { FontStyles, FontStylesV2, FontType, TypeStyle, type TypeStyleName } from './fontStyles'
export type { Appearance, AppTheme } from './themes'
export { runningDigits, typography } from './typography'
