/** A typed number, and the rule that keeps it from filtering. An empty text has neither. */
export type Typed<Fault extends string> = { value?: number; fault?: Fault }

/** Reads the number at the start of the text, so that a currency behind it is ignored. */
export function readBetAmount(text: string): Typed<'valid' | 'positive'> {
  const typed = text.trim().replace(',', '.')
  const value = Number.parseFloat(typed)
  if (!typed) return {}
  if (!Number.isFinite(value)) return { fault: 'valid' }
  return value > 0 ? { value } : { value, fault: 'positive' }
}

export function readMaxMultiplier(text: string): Typed<'valid' | 'positive' | 'integersOnly'> {
  const typed = text.trim().replace(',', '.')
  const value = Number(typed)
  if (!typed) return {}
  if (!Number.isFinite(value)) return { fault: 'valid' }
  if (value <= 0) return { value, fault: 'positive' }
  return /[.,]/.test(typed) ? { value, fault: 'integersOnly' } : { value }
}
