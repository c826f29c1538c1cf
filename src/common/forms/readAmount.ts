/** What was typed, what the field shows of it, and the amount that this is; without one where nobody can know. */
export type TypedAmount = { typed: string; shown: string; amount?: number; isRefused?: boolean }

/**
 * Keyboards offer a comma or a point before the cents, and people group thousands by either. One or two digits behind
 * it are cents, which a field of whole euros drops; three are thousands there, and could be both where cents count.
 * Pasted thousands can also be grouped by blanks, as in French, or apostrophes. No cents follow these.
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
