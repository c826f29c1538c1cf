import { config } from '@/platform/config'
import type { Texts } from './Texts'

/** Each table runs when its language is first chosen. */
export const tables: Record<string, () => Texts> = {
  bg: () => require('./bg').bg,
  da: () => require('./da').da,
  de: () => require('./de').de,
  el: () => require('./el').el,
  en: () => require('./en').en,
  es: () => require('./es').es,
  fr: () => require('./fr').fr,
  it: () => require('./it').it,
  'nl-be': () => require('./nl-be').nlBE,
  'nl-nl': () => require('./nl-nl').nlNL,
  pl: () => require('./pl').pl,
  pt: () => require('./pt').pt,
  ro: () => require('./ro').ro,
  ru: () => require('./ru').ru,
  sq: () => require('./sq').sq,
  th: () => require('./th').th,
  tr: () => require('./tr').tr,
  uk: () => require('./uk').uk,
  vi: () => require('./vi').vi,
  zh: () => require('./zh').zh,
}

const dutch = config.TENANT_NAME === 'VelmoraNL' ? 'nl-nl' : 'nl-be'

/** The table of an app language; four languages have none. */
export const getTable = (language: string) => tables[language === 'NL' ? dutch : language.toLowerCase()]
