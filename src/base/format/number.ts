import { getNumberFormat } from './getNumberFormat'
import { type Maybe, MISSING } from './missing'

export const lerp = (a: number, b: number, t: number) => a * (1 - t) + b * t
export const invlerp = (a: number, b: number, v: number) => (v - a) / (b - a)
export const clamp = (value: number, min = 0, max = 1) => Math.min(max, Math.max(min, value))

export const formatNumber = (value: Maybe<number>, locale: string, options?: Intl.NumberFormatOptions) =>
  Number.isFinite(value) ? getNumberFormat(locale, options).format(value!) : MISSING

export const formatPercentage = (fraction: Maybe<number>, locale: string, options?: Intl.NumberFormatOptions) =>
  formatNumber(fraction, locale, { style: 'percent', maximumFractionDigits: 2, useGrouping: false, ...options })

/** The tightest of several bounds; 0 and absent ones set none. */
export function getLowestPositive(...values: (number | null | undefined)[]) {
  const bounds = values.filter((value): value is number => typeof value === 'number' && value > 0)
  return bounds.length ? Math.min(...bounds) : undefined
}

/**
 * The whole cents that an amount still holds. Differences of amounts are slightly inexact, and a balance may have more
 * decimals: without this, players would read a maximum that is refused when they enter it.
 */
export const floorToCents = (amount: number) => Math.floor(Number((amount * 100).toFixed(4))) / 100
