/** What the player typed, what the field shows, and the amount this means. Empty and unclear texts have no amount. */
export type TypedAmount = { typed: string; shown: string; amount?: number; isRefused?: boolean }

/**
 * Reads an amount as people write it. A comma or a point may stand before the cents or between thousands. One or two
 * digits after it are cents, which a field of whole euros drops. Three digits are thousands in a field of whole euros;
 * in a field with cents they could be either, so the text is refused. Pasted texts may also group thousands by blanks
 * or apostrophes, which never stand before cents.
 */
export function readAmount(text: string, isWhole: boolean): TypedAmount {
  const [found = '', digits = '', separator = '', rest = ''] =
    /^[^\d.,]*(\d*)([.,]|[\s'’](?=\d|$))?(\d*)/.exec(text) ?? []
  if (!digits && !separator) return { typed: '', shown: '' }

  const euros = digits || '0'
  const typed = euros + separator + rest
  if (!rest || (rest.length < 3 && /[.,]/.test(separator))) {
    const shown = isWhole ? euros + separator : typed
    return { typed, shown, amount: Number.parseFloat(shown.replace(',', '.')) }
  }
  const isGrouped = isWhole && rest.length === 3 && !euros.startsWith('0')
  return isGrouped
    ? readAmount(euros + rest + text.slice(found.length), true)
    : { typed, shown: typed, isRefused: true }
}

/** The amount after a change of the field's text. */
export function typeAmount(before: TypedAmount, text: string, isWhole: boolean) {
  // With one more key, digits that were dropped as cents may turn out to be thousands.
  const isNextKey = text.length === before.shown.length + 1 && text.startsWith(before.shown)
  return readAmount(isNextKey ? before.typed + text.at(-1) : text, isWhole)
}
