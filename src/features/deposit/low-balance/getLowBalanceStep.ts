type Situation = {
  /** Euro; without one above 0 the player is never prompted. */
  threshold?: number
  balance?: number
  hasBeenAbove: boolean
  hasSeen: boolean
  /** Whoever takes a break from play must not be asked for money. */
  isOnBreak: boolean
}

/** What a change of the balance asks for: one prompt each time it falls from above the threshold to it or below. */
export function getLowBalanceStep({ threshold = 0, balance, hasBeenAbove, hasSeen, isOnBreak }: Situation) {
  if (!(threshold > 0) || typeof balance !== 'number') return undefined
  if (balance > threshold) return 'markAbove'
  return hasBeenAbove && !hasSeen && !isOnBreak ? 'prompt' : undefined
}
