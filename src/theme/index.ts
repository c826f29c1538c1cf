import './styleTag'
// Nothing is re-exported from these modules, as the bundler would then drop the bare import.
import './configureTheme'
import './focusRing'
import './fonts'

export { breakpoints } from './breakpoints'
export { hasThemeSwitching } from './hasThemeSwitching'
export { FontStyles, FontStylesV2, FontType, TypeStyle, type TypeStyleName } from './fontStyles'
export type { Appearance, AppTheme } from './themes'
export { runningDigits, typography } from './typography'
