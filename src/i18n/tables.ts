import { config } from '@/platform/config'
import type { Texts } from './Texts'

/** Each table runs when its language is first chosen. */
export const tables: Record<string, () => Promise<Texts>> = {
  bg: () => import('./bg').then(({ bg }) => bg),
  da: () => import('./da').then(({ da }) => da),
  de: () => import('./de').then(({ de }) => de),
  el: () => import('./el').then(({ el }) => el),
  en: () => import('./en').then(({ en }) => en),
  es: () => import('./es').then(({ es }) => es),
  fr: () => import('./fr').then(({ fr }) => fr),
  it: () => import('./it').then(({ it }) => it),
  'nl-be': () => import('./nl-be').then(({ nlBE }) => nlBE),
  'nl-nl': () => import('./nl-nl').then(({ nlNL }) => nlNL),
  pl: () => import('./pl').then(({ pl }) => pl),
  pt: () => import('./pt').then(({ pt }) => pt),
  ro: () => import('./ro').then(({ ro }) => ro),
  ru: () => import('./ru').then(({ ru }) => ru),
  sq: () => import('./sq').then(({ sq }) => sq),
  th: () => import('./th').then(({ th }) => th),
  tr: () => import('./tr').then(({ tr }) => tr),
  uk: () => import('./uk').then(({ uk }) => uk),
  vi: () => import('./vi').then(({ vi }) => vi),
  zh: () => import('./zh').then(({ zh }) => zh),
}

const dutch = config.TENANT_NAME === 'VelmoraNL' ? 'nl-nl' : 'nl-be'

/** The table of an app language; four languages have none. */
export const getTable = (language: string) => tables[language === 'NL' ? dutch : language.toLowerCase()]
