import { format } from '@/base/format/format'
import type { Maybe } from '@/base/format/missing'

/** Prizes are written without cents. */
export const formatWholeEuros = (amount: Maybe<number>, language: string) =>
  format(amount, language, { minimumFractionDigits: 0, maximumFractionDigits: 0 })
