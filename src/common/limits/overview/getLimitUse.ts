/** Share of a limit from which the player is warned. */
const WARN_FROM = 0.75

/** How full a limit's bar is, and its colour. A limit of 0 is always reached, and one that is not set never. */
export function getLimitUse(currentValue: number, limitValue?: number | null) {
  if (typeof limitValue !== 'number') return { fill: 0, type: 'default' } as const
  const fill = limitValue === 0 ? 1 : Math.min(Math.max(currentValue / limitValue, 0), 1)
  if (fill >= 1) return { fill, type: 'error' } as const
  return { fill, type: fill >= WARN_FROM ? 'warning' : 'default' } as const
}
