import { CURRENCY } from '../constants'
import type { Maybe } from './missing'
import { formatNumber } from './number'

/** An amount of money in the words of the app language. Romanian and Ukrainian would spell out EUR. */
export const format = (amount: Maybe<number>, locale: string, options?: Intl.NumberFormatOptions) =>
  formatNumber(amount, locale, { style: 'currency', currency: CURRENCY, ...options }).replace(CURRENCY, '€')
