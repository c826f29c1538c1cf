import { brands } from '@/brands/brands'
import type { Brand } from '@/brands/brands.types'
import type { TenantName } from '@/brands/config.types'
import { opacity, sharedRadii, spacing } from './measures'
import { dravenaEsDarkPalette, dravenaEsLightPalette } from './palettes/dravenaEs'
import type { Palette } from './palettes/Palette'
import { pellizoPalette } from './palettes/pellizo'
import { quillonDarkPalette, quillonLightPalette } from './palettes/quillon'
import { tarnexaDarkPalette, tarnexaLightPalette } from './palettes/tarnexa'
import { velmoraBeDarkPalette, velmoraBeLightPalette } from './palettes/velmoraBe'
import { velmoraNlDarkPalette, velmoraNlLightPalette } from './palettes/velmoraNl'
import { zemvoraPalette } from './palettes/zemvora'
import { zozodozirezazPalette } from './palettes/zozodozirezaz'
import { getBrightness } from './readableColors'
import { getShadows } from './shadows'
import { type TypeScale, typeScales } from './typography'

export type Appearance = 'dark' | 'light'

/** A theme as its brand wants it. */
export type BrandTheme = {
  color: Palette
  radius: typeof sharedRadii & Brand['radius']
  spacing: typeof spacing
  typography: TypeScale
  opacity: typeof opacity
  shadows: ReturnType<typeof getShadows>
  /** The fill of loading placeholders, and of frames whose picture is on its way. */
  placeholder: string
  appearance: Appearance
}

export type AppTheme = BrandTheme & {
  /** The brand's colour as the ground of small text. */
  brandFill: string
  /** The colour of text on `brandFill`, and on the start of the brand's gradient. */
  onBrand: string
  /** The colour of text on the end of that gradient, which for some brands is much lighter or darker. */
  onBrandEnd: string
  onHighlight: string
  onHighlightEnd: string
  /** Text on the strong fill of a state, such as `surface['error-primary']`. */
  onState: Record<'info' | 'success' | 'warning' | 'error', string>
  /** The highlight's colour as text on `surface.overlay`. */
  highlightOnOverlay: string
}

/** The darker of the two quiet fills: the other one glares in most dark themes and vanishes in the light ones. */
const getPlaceholder = ({ secondary, tertiary }: Palette['surface']) =>
  getBrightness(secondary) < getBrightness(tertiary) ? secondary : tertiary

const buildTheme = (tenant: TenantName, color: Palette, appearance: Appearance): BrandTheme => ({
  color,
  radius: { ...sharedRadii, ...brands[tenant].radius },
  spacing,
  typography: typeScales[brands[tenant].typeScale],
  opacity,
  shadows: getShadows(color['box-shadow'], color.surface.gradient.accent['primary-stop_1-default']),
  placeholder: getPlaceholder(color.surface),
  appearance,
})

export const zemvora = buildTheme('Zemvora', zemvoraPalette, 'dark')
export const pellizo = buildTheme('Pellizo', pellizoPalette, 'dark')
export const zozodozirezaz = buildTheme('Zozodozirezaz', zozodozirezazPalette, 'dark')
export const velmoraBeLight = buildTheme('VelmoraBE', velmoraBeLightPalette, 'light')
export const velmoraBeDark = buildTheme('VelmoraBE', velmoraBeDarkPalette, 'dark')
export const velmoraNlLight = buildTheme('VelmoraNL', velmoraNlLightPalette, 'light')
export const velmoraNlDark = buildTheme('VelmoraNL', velmoraNlDarkPalette, 'dark')
export const quillonLight = buildTheme('Riridovaduv', quillonLightPalette, 'light')
export const quillonDark = buildTheme('Riridovaduv', quillonDarkPalette, 'dark')
export const tarnexaLight = buildTheme('Zorevirerora', tarnexaLightPalette, 'light')
export const tarnexaDark = buildTheme('Zorevirerora', tarnexaDarkPalette, 'dark')
export const dravenaEsLight = buildTheme('DravenaES', dravenaEsLightPalette, 'light')
export const dravenaEsDark = buildTheme('DravenaES', dravenaEsDarkPalette, 'dark')
