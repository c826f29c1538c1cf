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

type ScaleStyles = Record<keyof typeof standardStyles, TypeScaleStyle>
type FontFamily = 'Open Sans' | 'Inter' | 'DM Sans'
export type TypeScale = { fontFamily: FontFamily } & ScaleStyles

/** How high a line is, in font sizes, that holds "É" and "g". Phones cut off what reaches beyond it. */
const fullLines: Record<FontFamily, number> = { 'Open Sans': 1.28, Inter: 1.17, 'DM Sans': 1.2 }

/** Raises the lines that are too low for their font. */
export const fitLines = <Name extends string, Style extends { fontSize: number; lineHeight: number }>(
  fontFamily: FontFamily,
  styles: Record<Name, Style>,
) =>
  Object.fromEntries(
    Object.entries<Style>(styles).map(([name, style]) => {
      const fullLine = Math.round(style.fontSize * fullLines[fontFamily])
      return [name, { ...style, lineHeight: Math.max(style.lineHeight, fullLine) }]
    }),
  ) as Record<Name, Style>

const createScale = (fontFamily: FontFamily, changes?: Partial<ScaleStyles>): TypeScale => ({
  fontFamily,
  ...fitLines<keyof ScaleStyles, TypeScaleStyle>(fontFamily, { ...standardStyles, ...changes }),
})

const tightSubtitle1 = { ...standardStyles.subtitle1, lineHeight: 18 }

export const typeScales: Record<Brand['typeScale'], TypeScale> = {
  openSans: createScale('Open Sans'),
  inter: createScale('Inter'),
  dmSans: createScale('DM Sans'),
  dmSansTight: createScale('DM Sans', { subtitle1: tightSubtitle1 }),
  dmSansTightest: createScale('DM Sans', {
    display4: { ...standardStyles.display4, lineHeight: 24 },
    display5: { ...standardStyles.display5, lineHeight: 20 },
    display6: { ...standardStyles.display6, lineHeight: 20 },
    subtitle1: tightSubtitle1,
  }),
}

/** The type scale of this build's tenant. */
export const typography = typeScales[brand.typeScale]

/** For running digits: those of DM Sans differ in width, which makes a countdown jump. */
export const runningDigits = {
  fontFamily: typography.fontFamily === 'DM Sans' ? 'Open Sans' : typography.fontFamily,
  fontVariant: ['tabular-nums'],
} satisfies TextStyle
