import { CURRENCY } from '../constants'
import { getNumberFormat } from './getNumberFormat'

/** An amount of money in the words of the app language. Romanian and Ukrainian would spell out EUR. */
export const format = (amount: number, locale: string, options?: Intl.NumberFormatOptions) =>
  getNumberFormat(locale, { style: 'currency', currency: CURRENCY, ...options })
    .format(amount)
    .replace(CURRENCY, '€')
