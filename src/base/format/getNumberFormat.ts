const formats = new Map<string, Intl.NumberFormat>()

/** Plain `pt` means Brazil. Browsers know no Albanian and would take their own language; Polish writes numbers alike. */
const tags: Partial<Record<string, string>> = { PT: 'pt-PT', SQ: 'pl' }

/** Formats are made once: making one costs far more than using it, and lists show hundreds of amounts. */
export function getNumberFormat(locale: string, options?: Intl.NumberFormatOptions) {
  const key = locale + JSON.stringify(options ?? {})
  const format = formats.get(key) ?? new Intl.NumberFormat(tags[locale] ?? locale.toLowerCase(), options)
  formats.set(key, format)
  return format
}
