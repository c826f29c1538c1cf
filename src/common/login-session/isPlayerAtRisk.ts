import { parseISO } from 'date-fns/parseISO'
import { subYears } from 'date-fns/subYears'
import { EMaskedAddictionClassification } from '@/store/enums'

type Player = {
  apClassification?: EMaskedAddictionClassification
  /** A calendar date as text. */
  birthdate?: string
  /** Whoever is younger counts as a young adult. */
  youngAdultAge?: number
}

/** Whom the Dutch licence wants to be shown the figures of the session, beside those who ask for them. */
export function isPlayerAtRisk({ apClassification, birthdate, youngAdultAge }: Player, now: number) {
  if (apClassification === EMaskedAddictionClassification.M || apClassification === EMaskedAddictionClassification.H)
    return true
  return !!birthdate && typeof youngAdultAge === 'number' && parseISO(birthdate) > subYears(now, youngAdultAge)
}
