type Refused = Partial<Record<'type' | 'errorReason' | 'errorType' | 'canNotStartReason', unknown>>

/** Why the back end refused. Operations name the member differently; only a refusal has one. */
export function getReason(error: unknown): string | undefined {
  const { type, errorReason, errorType, canNotStartReason } = Object(error) as Refused
  const reason = type ?? errorReason ?? errorType ?? canNotStartReason
  return typeof reason === 'string' ? reason : undefined
}
