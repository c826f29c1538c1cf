import type { PlaythroughBonusEntry } from '@/store/operations/bonuses'

/** Only bonuses that wait for the player say whether they can be activated. */
export const isAvailablePlaythroughBonus = (bonus: Pick<PlaythroughBonusEntry, 'canBeActivated'>) =>
  'canBeActivated' in bonus

/** What selects the games that count for a bonus; nothing when the bonus names none. */
export function getBonusGames({
  bonusContentFilter,
  cashContentFilter,
  scalingFactor,
}: Pick<PlaythroughBonusEntry, 'bonusContentFilter' | 'cashContentFilter' | 'scalingFactor'>) {
  const games = {
    bonusContentFilterId: bonusContentFilter?.id || undefined,
    cashContentFilterId: cashContentFilter?.id || undefined,
    scalingFactorId: scalingFactor?.id || undefined,
  }
  return Object.values(games).some(Boolean) ? games : undefined
}
