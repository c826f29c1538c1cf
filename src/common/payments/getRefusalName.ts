/**
 * The name that the texts use for a refusal. "ClosedLoopCheck" has two texts: one for a method that is bound to its own
 * deposits, and one for a balance that is bound to the method from which it came.
 */
export function getRefusalName(reason?: string, method?: { closedLoopMethod?: boolean }) {
  if (reason !== 'ClosedLoopCheck') return reason
  return method?.closedLoopMethod ? 'closedLoopCheckMethod' : 'closedLoopCheckBalance'
}
