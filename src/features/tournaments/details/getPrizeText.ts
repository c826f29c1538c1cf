import type { ELanguage } from '@/base/enums'
import { getTranslation } from '@/store/helpers/getTranslation'
import { formatWholeEuros } from '../formatWholeEuros'
import { isFenrookTournament, type Tournament } from '../tournamentKind'

/** What can be won in all: multiplier tournaments name the money first, Fenrook tournaments last. */
export function getPrizeText(tournament: Tournament, language: ELanguage) {
  return getPrizes(tournament, language).filter(Boolean).join(' & ')
}

function getPrizes(tournament: Tournament, language: ELanguage) {
  if (!isFenrookTournament(tournament)) {
    const { prizePool, inKindPrizes } = tournament
    return [formatWholeEuros(prizePool, language), getTranslation(inKindPrizes?.[0]?.translatableName, language)]
  }
  const { monetaryPrizePool, nonMonetaryPrizePool } = tournament.prizePool ?? {}
  const prizes = Object.entries(nonMonetaryPrizePool ?? {}).map(([name, count]) =>
    // The record may name a prize without saying how many there are.
    count > 1 ? `${count}x ${name}` : name,
  )
  return [...prizes, monetaryPrizePool && formatWholeEuros(monetaryPrizePool, language)]
}
