import './configureTheme'
import './fonts'

export { breakpoints } from './breakpoints'
export { hasThemeSwitching } from './configureTheme'
export { FontStyles, FontStylesV2, FontType, TypeStyle, type TypeStyleName } from './fontStyles'
export type { Appearance, AppTheme } from './themes'
export { digitFontFamily, typography } from './typography'
