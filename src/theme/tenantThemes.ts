import type { TenantName } from '@/brands/config.types'
import * as themes from './themes'

export const tenantThemes: Record<TenantName, Record<themes.Appearance, themes.BrandTheme>> = {
  Zemvora: { dark: themes.zemvora, light: themes.zemvora },
  Pellizo: { dark: themes.pellizo, light: themes.pellizo },
  Zozodozirezaz: { dark: themes.zozodozirezaz, light: themes.zozodozirezaz },
  VelmoraBE: { dark: themes.velmoraBeDark, light: themes.velmoraBeLight },
  VelmoraNL: { dark: themes.velmoraNlDark, light: themes.velmoraNlLight },
  Riridovaduv: { dark: themes.quillonDark, light: themes.quillonLight },
  Zorevirerora: { dark: themes.tarnexaDark, light: themes.tarnexaLight },
  DravenaES: { dark: themes.dravenaEsDark, light: themes.dravenaEsLight },
}
