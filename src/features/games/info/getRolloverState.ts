/** Whether bets on a game count for a bonus in full, in part or not at all. */
export function getRolloverState(scalingFactor: number) {
  if (scalingFactor >= 1) return 'success'
  return scalingFactor > 0 ? 'warning' : 'error'
}
