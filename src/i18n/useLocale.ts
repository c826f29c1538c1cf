import type { Locale } from 'date-fns/locale'
import { bg } from 'date-fns/locale/bg'
import { da } from 'date-fns/locale/da'
import { de } from 'date-fns/locale/de'
import { el } from 'date-fns/locale/el'
import { enGB } from 'date-fns/locale/en-GB'
import { es } from 'date-fns/locale/es'
import { fr } from 'date-fns/locale/fr'
import { it } from 'date-fns/locale/it'
import { nl } from 'date-fns/locale/nl'
import { nlBE } from 'date-fns/locale/nl-BE'
import { pl } from 'date-fns/locale/pl'
import { pt } from 'date-fns/locale/pt'
import { ro } from 'date-fns/locale/ro'
import { ru } from 'date-fns/locale/ru'
import { sq } from 'date-fns/locale/sq'
import { th } from 'date-fns/locale/th'
import { tr } from 'date-fns/locale/tr'
import { uk } from 'date-fns/locale/uk'
import { vi } from 'date-fns/locale/vi'
import { zhCN } from 'date-fns/locale/zh-CN'
import { getDateOrder } from '@/base/format/formatDateTime'
import { brand } from '@/brands/brand'
import { useAppLanguageStore } from './language/useAppLanguageStore'

/** Each locale is a function, so that only the one in use is loaded. */
const locales: Partial<Record<string, () => Locale>> = {
  BG: () => bg,
  DA: () => da,
  DE: () => de,
  EL: () => el,
  ES: () => es,
  FR: () => fr,
  IT: () => it,
  NL: () => (brand.dutch === 'nl-NL' ? nl : nlBE),
  PL: () => pl,
  PT: () => pt,
  RO: () => ro,
  RU: () => ru,
  // Its own long dates put the month first.
  SQ: () => ({ ...sq, formatLong: it.formatLong }),
  TH: () => th,
  TR: () => tr,
  UK: () => uk,
  VI: () => vi,
  ZH: () => zhCN,
}

const patterns = { day: 'dd', month: 'MM', year: 'yyyy' }

/** Dates and times inside sentences look like those that stand alone. */
function withOwnDigits(locale: Locale): Locale {
  const { order, separator } = getDateOrder(locale.code)
  const date = order.map(field => patterns[field]).join(separator)
  const { formatLong } = locale
  return {
    ...locale,
    formatLong: {
      ...formatLong,
      date: options => (options.width === 'full' ? formatLong.date(options) : date),
      time: () => 'HH:mm',
    },
  }
}

const used = new Map<string, Locale>()

export function getLocale(language: string) {
  const locale = used.get(language) ?? withOwnDigits((locales[language] ?? (() => enGB))())
  used.set(language, locale)
  return locale
}

/** The words of dates in the app language; its `code` also names countries. */
export const useLocale = () => getLocale(useAppLanguageStore(state => state.appLanguage))
