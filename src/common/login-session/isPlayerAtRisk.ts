import { parseISO } from 'date-fns/parseISO'
import { subYears } from 'date-fns/subYears'
import { EMaskedAddictionClassification } from '@/store/enums'

type Player = {
  apClassification?: EMaskedAddictionClassification
  /** A calendar date as text. */
  birthdate?: string
  /** Whoever is younger counts as a young adult, and so does everybody whose age is not known. */
  youngAdultAge?: number
}

/** Whom the Dutch licence wants to be shown the figures of the session, beside those who ask for them. */
export function isPlayerAtRisk({ apClassification, birthdate, youngAdultAge }: Player, now: number) {
  if (apClassification === EMaskedAddictionClassification.M || apClassification === EMaskedAddictionClassification.H)
    return true
  return typeof youngAdultAge === 'number' && (!birthdate || parseISO(birthdate) > subYears(now, youngAdultAge))
}
