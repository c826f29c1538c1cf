type Situation = {
  /** Euro; without one above 0 the player is never prompted. */
  threshold?: number
  balance?: number
  hasBeenAbove: boolean
  hasSeen: boolean
}

/** What a change of the balance asks for: one prompt each time it falls from above the threshold to it or below. */
export function getLowBalanceStep({ threshold = 0, balance, hasBeenAbove, hasSeen }: Situation) {
  if (!(threshold > 0) || typeof balance !== 'number') return undefined
  if (balance > threshold) return 'markAbove'
  return hasBeenAbove && !hasSeen ? 'prompt' : undefined
}
