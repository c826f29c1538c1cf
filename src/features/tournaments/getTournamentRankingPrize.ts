import type { ELanguage } from '@/base/enums'
import { format } from '@/base/format/format'
import { getTranslation } from '@/store/helpers/getTranslation'
import type { TournamentRankingEntry } from '@/store/records/tournaments'

type Prizes = Pick<TournamentRankingEntry, 'prize' | 'inKindPrize' | 'nonMonetaryPrize'>

/** What a place on the leaderboard wins: multiplier tournaments name the money first, Fenrook tournaments last. */
export function getTournamentRankingPrize(
  { prize = 0, inKindPrize, nonMonetaryPrize }: Prizes,
  isMultiplier: boolean,
  language: ELanguage,
) {
  const money = format(prize, language)
  const isMoneyOnly = isMultiplier ? !inKindPrize?.translatableName : !nonMonetaryPrize
  if (isMoneyOnly) return money
  const parts = isMultiplier
    ? [prize && money, getTranslation(inKindPrize?.translatableName, language)]
    : [nonMonetaryPrize, prize && money]
  return parts.filter(Boolean).join(' + ')
}
