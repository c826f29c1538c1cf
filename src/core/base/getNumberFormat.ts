const formats = new Map<string, Intl.NumberFormat>()

/** Formats are made once: making one costs far more than using it, and lists show hundreds of amounts. */
export function getNumberFormat(locale: string, options?: Intl.NumberFormatOptions) {
  const key = locale + JSON.stringify(options ?? {})
  const format = formats.get(key) ?? new Intl.NumberFormat(locale.toLowerCase(), options)
  formats.set(key, format)
  return format
}
