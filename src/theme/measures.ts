import type { TenantName } from '@/platform/config.types'

const sharedRadii = { none: 0, sm: 4, md: 8, lg: 10, xl: 16, full: 999, switcher: 0, thumbnail: 10 }

export type Radii = typeof sharedRadii & Record<'brand' | 'stamp' | 'button', number>

const velmora: Radii = { ...sharedRadii, brand: 16, stamp: 4, button: sharedRadii.full }

export const radii: Record<TenantName, Radii> = {
  Zemvora: { ...sharedRadii, brand: 10, stamp: 8, button: 10 },
  Pellizo: { ...sharedRadii, switcher: 24, brand: 8, stamp: 8, button: 8 },
  Zozodozirezaz: { ...sharedRadii, brand: 8, stamp: 4, button: 4 },
  VelmoraBE: velmora,
  VelmoraNL: velmora,
  Riridovaduv: velmora,
  Zorevirerora: velmora,
  DravenaES: velmora,
}

export const spacing = {
  none: 0,
  /** Every size, margin and gap is a multiple of this unit of 8 points. */
  gridSize: (multiplier = 1) => 8 * multiplier,
  'spacing-sliders-desktop': (multiplier = 1) => 16 * multiplier,
  'spacing-sliders-mobile': (multiplier = 1) => 8 * multiplier,
}

/** In percent: divide by 100 for a style. */
export const opacity = { disabled: 30, default: 70, backdrop: 75 }
