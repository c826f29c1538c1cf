const REFUSED = 400
const BROKEN = 500

type Refused = Partial<Record<'type' | 'errorReason' | 'errorType' | 'canNotStartReason' | 'code', unknown>>

/** Why the back end refused. Operations name the member differently; only a refusal has one. */
export function getReason(error: unknown): string | undefined {
  const { type, errorReason, errorType, canNotStartReason } = Object(error) as Refused
  const reason = type ?? errorReason ?? errorType ?? canNotStartReason
  return typeof reason === 'string' ? reason : undefined
}

/** Whether a write that failed may have gone through all the same: no connection, an outage, no answer in time. */
export function isAnswerLost(error: unknown) {
  const code = Number((Object(error) as Refused).code)
  return !getReason(error) && !(code >= REFUSED && code < BROKEN)
}
