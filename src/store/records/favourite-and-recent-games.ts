export type GamePromotionInfo = {
  /** Null: no playthrough bonus applies to the player. */
  playthroughBonusInfo: PlaythroughBonusInfo | null
}

/** How a game counts for the playthrough bonus. */
export type PlaythroughBonusInfo = {
  /** The share of a bet that counts: 1 means 100 %. */
  scalingFactor: number
  isCashBalanceEligible: boolean
  isBonusBalanceEligible: boolean
}
