import table from './regionNameTable.json'

const codes = table.codes.split(' ')
const names: Partial<Record<string, string>> = table

/** Gives the names of countries in a language, by their two letters. The phone's script engine knows none: the table holds those of Node's. */
export function getRegionNames(locale: string) {
  const texts = names[locale.split('-')[0]!]?.split('|')
  return (code: string) => texts?.[codes.indexOf(code.toUpperCase())]
}
