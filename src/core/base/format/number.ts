import { getNumberFormat } from './getNumberFormat'

export const lerp = (a: number, b: number, t: number) => a * (1 - t) + b * t
export const invlerp = (a: number, b: number, v: number) => (v - a) / (b - a)
export const clamp = (value: number, min = 0, max = 1) => Math.min(max, Math.max(min, value))

export const formatNumber = (value: number, locale: string, options?: Intl.NumberFormatOptions) =>
  getNumberFormat(locale, options).format(value)

export const formatPercentage = (fraction: number, locale: string, options?: Intl.NumberFormatOptions) =>
  getNumberFormat(locale, { style: 'percent', maximumFractionDigits: 2, useGrouping: false, ...options }).format(
    fraction,
  )

/** The tightest of several bounds; 0 and absent ones set none. */
export function getLowestPositive(...values: (number | null | undefined)[]) {
  const bounds = values.filter((value): value is number => typeof value === 'number' && value > 0)
  return bounds.length ? Math.min(...bounds) : undefined
}
