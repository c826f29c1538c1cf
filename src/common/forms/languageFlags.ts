import type { ELanguage } from '@/base/enums'
import { brand } from '@/brands/brand'
import { IconSource } from '@/design-system/icons'

export const LANGUAGE_FLAGS: Partial<Record<ELanguage, IconSource>> = {
  BG: IconSource.Bg,
  DA: IconSource.Dk,
  DE: IconSource.De,
  EL: IconSource.Gr,
  EN: IconSource.Gb,
  ES: IconSource.Es,
  FI: IconSource.Fi,
  FR: IconSource[brand.languageFlags.FR],
  IT: IconSource.It,
  NL: IconSource[brand.languageFlags.NL],
  NO: IconSource.No,
  PL: IconSource.Pl,
  PT: IconSource.Pt,
  RO: IconSource.Ro,
  RU: IconSource.Ru,
  SQ: IconSource.Sq,
  SV: IconSource.Sv,
  TH: IconSource.Th,
  TR: IconSource.Tr,
  UK: IconSource.Ua,
  VI: IconSource.Vi,
  ZH: IconSource.Cn,
}
