const colons: Partial<Record<string, string>> = { FR: '\u00A0:', ZH: '：' }

/** A label before its value. */
export const withColon = (label: string, language: string) => label + (colons[language] ?? ':')
