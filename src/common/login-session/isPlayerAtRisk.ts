import { parseISO } from 'date-fns/parseISO'
import { subYears } from 'date-fns/subYears'
import { EMaskedAddictionClassification } from '@/base/enums'

type Player = {
  apClassification?: EMaskedAddictionClassification
  /** A calendar date as text. */
  birthdate?: string
  /** Players below this age count as young adults, and so do players whose age is not known. */
  youngAdultAge?: number
}

/** Whether the Dutch licence requires that the figures of the session are shown to this player unasked. */
export function isPlayerAtRisk({ apClassification, birthdate, youngAdultAge }: Player, now: number) {
  if (apClassification === EMaskedAddictionClassification.M || apClassification === EMaskedAddictionClassification.H)
    return true
  return typeof youngAdultAge === 'number' && (!birthdate || parseISO(birthdate) > subYears(now, youngAdultAge))
}
