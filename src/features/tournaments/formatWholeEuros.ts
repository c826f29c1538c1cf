import { format } from '@/core/base/format/format'

/** Prizes are written without cents. */
export const formatWholeEuros = (amount: number, language: string) =>
  format(amount, language, { minimumFractionDigits: 0, maximumFractionDigits: 0 })
