import type { TenantName } from '@/platform/config.types'
import * as themes from './themes'

type TenantThemes = Record<themes.Appearance, themes.AppTheme> & {
  /** Whether the app starts in the device's light or dark setting; otherwise it starts dark. */
  followsDevice: boolean
}

export const tenantThemes: Record<TenantName, TenantThemes> = {
  Zemvora: { dark: themes.zemvora, light: themes.zemvora, followsDevice: true },
  Pellizo: { dark: themes.pellizo, light: themes.pellizo, followsDevice: true },
  Zozodozirezaz: { dark: themes.zozodozirezaz, light: themes.zozodozirezaz, followsDevice: true },
  VelmoraBE: { dark: themes.velmoraBeDark, light: themes.velmoraBeLight, followsDevice: true },
  VelmoraNL: { dark: themes.velmoraNlDark, light: themes.velmoraNlLight, followsDevice: true },
  Riridovaduv: { dark: themes.quillonDark, light: themes.quillonLight, followsDevice: true },
  Zorevirerora: { dark: themes.tarnexaDark, light: themes.tarnexaLight, followsDevice: false },
  DravenaES: { dark: themes.dravenaEsDark, light: themes.dravenaEsLight, followsDevice: false },
}
