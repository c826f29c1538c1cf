import { useJackpotAmount } from '@/features/jackpots/JackpotBanner'
import type { GameV2 } from '@/store/operations/games'
import { useGameCardBadgeLabel } from './useGameCardBadgeLabel'

/** What screen readers call a card: the game's name, then the words on its picture. */
export function useGameCardLabel(game: GameV2 & { id: number }, hideBadge?: boolean) {
  const jackpot = useJackpotAmount(game.id)
  const badge = useGameCardBadgeLabel(game)
  return [game.name, jackpot, !hideBadge && badge].filter(Boolean).join(', ')
}
