/** The names in a link's text. Hyphens stand between them, and within some of them, so known names go first, the longest before all. */
export function splitNames(text: string, known: readonly unknown[]): string[] {
  const pieces = text.split('-')
  const join = (end: number) => pieces.slice(0, end).join('-')
  const end = pieces.findLastIndex((_, index) => known.includes(join(index + 1))) + 1 || 1
  return end === pieces.length ? [text] : [join(end), ...splitNames(pieces.slice(end).join('-'), known)]
}
