import { brand } from '@/brands/brand'
import { adapt } from './adapt'
import { en } from './en'
import type { MissingTexts } from './Texts'

/** Each table is read when its language is first chosen; browsers fetch it only then. */
const languages = {
  bg: async () => (await import('./bg')).bg,
  da: async () => (await import('./da')).da,
  de: async () => (await import('./de')).de,
  el: async () => (await import('./el')).el,
  en: async () => en,
  es: async () => (await import('./es')).es,
  fr: async () => (await import('./fr')).fr,
  it: async () => (await import('./it')).it,
  'nl-be': async () => {
    const [{ nlNL }, { nlBE }] = await Promise.all([import('./nl-nl'), import('./nl-be')])
    return adapt(nlNL, nlBE)
  },
  'nl-nl': async () => (await import('./nl-nl')).nlNL,
  pl: async () => (await import('./pl')).pl,
  pt: async () => (await import('./pt')).pt,
  ro: async () => (await import('./ro')).ro,
  ru: async () => (await import('./ru')).ru,
  sq: async () => (await import('./sq')).sq,
  th: async () => (await import('./th')).th,
  tr: async () => (await import('./tr')).tr,
  uk: async () => (await import('./uk')).uk,
  vi: async () => (await import('./vi')).vi,
  zh: async () => (await import('./zh')).zh,
}

/** While a language lacks a text, the compiler names it here. */
type Tables<Missing extends 'Translate it, or name it in src/i18n/untranslated.ts'> = {
  [language: string]: () => Promise<Exclude<object, Missing>>
}

export const tables: Tables<MissingTexts<typeof languages>[keyof typeof languages]> = languages

/** The table of an app language; four languages have none. */
export const getTable = (language: string) => tables[(language === 'NL' ? brand.dutch : language).toLowerCase()]
