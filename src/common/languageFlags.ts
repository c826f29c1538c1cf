import { IconSource } from '@/design-system/icons'
import { config } from '@/platform/config'
import type { ELanguage } from '@/store/enums'

const isDutch = config.TENANT_NAME === 'VelmoraNL'

/** Dutch and French are languages of Belgium too, the home of most brands. */
export const LANGUAGE_FLAGS: Partial<Record<ELanguage, IconSource>> = {
  BG: IconSource.Bg,
  DA: IconSource.Dk,
  DE: IconSource.De,
  EL: IconSource.Gr,
  EN: IconSource.Gb,
  ES: IconSource.Es,
  FI: IconSource.Fi,
  FR: isDutch ? IconSource.Fr : IconSource.Be,
  IT: IconSource.It,
  NL: isDutch ? IconSource.Nl : IconSource.Be,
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
