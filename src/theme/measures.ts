/** Each brand adds its own. */
export const sharedRadii = { none: 0, sm: 4, md: 8, lg: 10, xl: 16, full: 999, thumbnail: 10 }

export const spacing = {
  none: 0,
  /** Every size, margin and gap is a multiple of this unit of 8 points. */
  gridSize: (multiplier = 1) => 8 * multiplier,
  'spacing-sliders-desktop': (multiplier = 1) => 16 * multiplier,
  'spacing-sliders-mobile': (multiplier = 1) => 8 * multiplier,
}

/** In percent: divide by 100 for a style. */
export const opacity = { disabled: 30, default: 70, backdrop: 75 }
