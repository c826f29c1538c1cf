export function getRegionNames(locale: string) {
  const names = new Intl.DisplayNames([locale], { type: 'region', fallback: 'none' })
  return (code: string) => (/^[a-z]{2}$/i.test(code) ? names.of(code) : undefined)
}
