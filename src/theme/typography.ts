import type { TextStyle } from 'react-native'
import { brand } from '@/brands/brand'
import type { Brand } from '@/brands/brands.types'

type TypeScaleStyle = { fontSize: number; lineHeight: number; fontWeight: 400 | 600 }

const standardStyles = {
  display1: { fontSize: 40, lineHeight: 50, fontWeight: 600 },
  display2: { fontSize: 30, lineHeight: 36, fontWeight: 600 },
  display3: { fontSize: 24, lineHeight: 28, fontWeight: 400 },
  display4: { fontSize: 20, lineHeight: 28, fontWeight: 400 },
  display5: { fontSize: 18, lineHeight: 24, fontWeight: 600 },
  display6: { fontSize: 16, lineHeight: 24, fontWeight: 400 },
  subtitle1: { fontSize: 14, lineHeight: 20, fontWeight: 400 },
  subtitle2: { fontSize: 12, lineHeight: 16, fontWeight: 400 },
} satisfies Record<string, TypeScaleStyle>

export type TypeScale = { fontFamily: 'Open Sans' | 'Inter' | 'DM Sans' } & Record<
  keyof typeof standardStyles,
  TypeScaleStyle
>

const dmSans: TypeScale = { fontFamily: 'DM Sans', ...standardStyles }
const tightSubtitle1 = { ...standardStyles.subtitle1, lineHeight: 18 }

export const typeScales: Record<Brand['typeScale'], TypeScale> = {
  openSans: { fontFamily: 'Open Sans', ...standardStyles },
  inter: { fontFamily: 'Inter', ...standardStyles },
  dmSans,
  dmSansTight: { ...dmSans, subtitle1: tightSubtitle1 },
  dmSansTightest: {
    ...dmSans,
    display4: { ...standardStyles.display4, lineHeight: 24 },
    display5: { ...standardStyles.display5, lineHeight: 20 },
    display6: { ...standardStyles.display6, lineHeight: 20 },
    subtitle1: tightSubtitle1,
  },
}

/** The type scale of this build's tenant. */
export const typography = typeScales[brand.typeScale]

/** For running digits: those of DM Sans differ in width, which makes a countdown jump. */
export const runningDigits = {
  fontFamily: typography.fontFamily === 'DM Sans' ? 'Open Sans' : typography.fontFamily,
  fontVariant: ['tabular-nums'],
} satisfies TextStyle
