/** The reason as the texts call it: money in a closed loop is bound to a method, or else to the balance. */
export function getRefusalName(reason?: string, method?: { closedLoopMethod?: boolean }) {
  if (reason !== 'ClosedLoopCheck') return reason
  return method?.closedLoopMethod ? 'closedLoopCheckMethod' : 'closedLoopCheckBalance'
}
