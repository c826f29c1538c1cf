import type { ELanguage } from '@/base/enums'
import { brand } from '@/brands/brand'

/** How the sportsbook widget, the CMS and the identity check name each app language. */
const locales: Record<ELanguage, [altenar: string, contentful: string, checkin: string]> = {
  BG: ['bg-BG', 'bg-BG', 'bg'],
  DA: ['da-DK', 'da-DK', 'da'],
  DE: ['de-DE', 'de-DE', 'de'],
  EL: ['el-GR', 'el-GR', 'el'],
  EN: ['en-GB', 'en-US', 'en-US'],
  ES: ['es-ES', 'es', 'es'],
  FI: ['fi-FI', 'fi-FI', 'fi'],
  FR: ['fr-FR', 'fr-BE', 'fr'],
  ID: ['id-ID', 'id-ID', 'id'],
  IT: ['it-IT', 'it-IT', 'it'],
  NL: ['nl-NL', brand.dutch, 'nl'],
  NO: ['no-NO', 'no-NO', 'nb'],
  PL: ['pl-PL', 'pl-PL', 'pl'],
  PT: ['pt-PT', 'pt-PT', 'pt'],
  RO: ['ro-RO', 'ro-RO', 'ro'],
  RU: ['ru-RU', 'ru-RU', 'ru'],
  SQ: ['sq-AL', 'sq-AL', 'sq'],
  SV: ['sv-SE', 'sv-SE', 'sv'],
  TH: ['th-TH', 'th-TH', 'th'],
  TR: ['tr-TR', 'tr', 'tr'],
  UK: ['uk-UA', 'uk-UA', 'uk'],
  VI: ['vi-VN', 'vi-VN', 'vi'],
  ZH: ['zh-CN', 'zh-CN', 'zh-CN'],
}

export const getAltenarLocale = (language: ELanguage) => locales[language]?.[0]
export const getContentfulLocale = (language: ELanguage) => locales[language]?.[1]
export const getCheckinLocale = (language: ELanguage) => locales[language]?.[2]
