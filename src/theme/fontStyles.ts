import type { TextStyle } from 'react-native'
import { fitLines, typography } from './typography'

const { fontFamily, ...scale } = typography

export const TypeStyle = {
  Display1: 'Display1',
  Display2: 'Display2',
  Display3: 'Display3',
  Display4: 'Display4',
  Display5: 'Display5',
  Display6: 'Display6',
  Subtitle1: 'Subtitle1',
  Subtitle2: 'Subtitle2',
} as const
export type TypeStyle = keyof typeof TypeStyle

/** A text style by the name it has in properties: "display6" for Display6. */
export type TypeStyleName = Uncapitalize<TypeStyle>

type FontStyle = TextStyle & Required<Pick<TextStyle, 'fontFamily' | 'fontWeight' | 'fontSize' | 'lineHeight'>>

export const FontStylesV2: Record<TypeStyle, FontStyle> = {
  Display1: { fontFamily, ...scale.display1 },
  Display2: { fontFamily, ...scale.display2 },
  Display3: { fontFamily, ...scale.display3 },
  Display4: { fontFamily, ...scale.display4 },
  Display5: { fontFamily, ...scale.display5 },
  Display6: { fontFamily, ...scale.display6 },
  Subtitle1: { fontFamily, ...scale.subtitle1 },
  Subtitle2: { fontFamily, ...scale.subtitle2 },
}

export const FontType = {
  H4: 'H4',
  H5: 'H5',
  H6: 'H6',
  Subtitle1: 'Subtitle1',
  Subtitle2: 'Subtitle2',
  Body1: 'Body1',
  Body1Bold: 'Body1Bold',
  Body1Italic: 'Body1Italic',
  Body2: 'Body2',
  Body2Bold: 'Body2Bold',
  Body2Italic: 'Body2Italic',
  Button: 'Button',
  Caption: 'Caption',
  CaptionBold: 'CaptionBold',
  Overline: 'Overline',
} as const
export type FontType = keyof typeof FontType

/** Text styles with the same measures for every tenant, save for lines that its font needs higher. */
export const FontStyles = fitLines<FontType, FontStyle>(fontFamily, {
  H4: { fontFamily, fontWeight: 700, fontSize: 34, lineHeight: 42 },
  H5: { fontFamily, fontWeight: 700, fontSize: 24, lineHeight: 30 },
  H6: { fontFamily, fontWeight: 600, fontSize: 20, lineHeight: 24, letterSpacing: 0.15 },
  Subtitle1: { fontFamily, fontWeight: 500, fontSize: 16, lineHeight: 20, letterSpacing: 0.15 },
  Subtitle2: { fontFamily, fontWeight: 600, fontSize: 14, lineHeight: 18, letterSpacing: 0.1 },
  Body1: { fontFamily, fontWeight: 400, fontSize: 16, lineHeight: 20, letterSpacing: 0.25 },
  Body1Bold: { fontFamily, fontWeight: 700, fontSize: 16, lineHeight: 20, letterSpacing: 0.25 },
  Body1Italic: { fontFamily, fontWeight: 400, fontSize: 16, lineHeight: 20, letterSpacing: 0.25, fontStyle: 'italic' },
  Body2: { fontFamily, fontWeight: 400, fontSize: 14, lineHeight: 18, letterSpacing: 0.25 },
  Body2Bold: { fontFamily, fontWeight: 700, fontSize: 14, lineHeight: 18, letterSpacing: 0.25 },
  Body2Italic: { fontFamily, fontWeight: 700, fontSize: 14, lineHeight: 18, letterSpacing: 0.25, fontStyle: 'italic' },
  Button: { fontFamily, fontWeight: 500, fontSize: 14, lineHeight: 18, letterSpacing: 1 },
  Caption: { fontFamily, fontWeight: 500, fontSize: 12, lineHeight: 16, letterSpacing: 0.4 },
  CaptionBold: { fontFamily, fontWeight: 700, fontSize: 12, lineHeight: 16, letterSpacing: 0.4 },
  Overline: {
    fontFamily,
    fontWeight: 600,
    fontSize: 10,
    lineHeight: 14,
    letterSpacing: 1,
    textTransform: 'uppercase',
  },
})
