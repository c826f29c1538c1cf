/**
 * Reads an amount as the player typed it: keyboards offer a comma or a point before the cents, so neither groups thousands.
 * Nothing for an empty text, NaN for one that is no amount.
 */
export function parseAmount(text: string) {
  const trimmed = text.trim()
  if (!trimmed) return undefined
  return /^-?(\d+[.,]?\d*|[.,]\d+)$/.test(trimmed) ? Number(trimmed.replace(',', '.')) : NaN
}

/** Leaves out digits behind the last decimal: what the player sees is what counts. */
export const limitDecimals = (text: string, decimals: number) =>
  text.replace(/^(-?\d*[.,])(\d*)$/, (_, whole: string, rest: string) => whole + rest.slice(0, decimals))
