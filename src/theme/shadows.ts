type Shadow = { boxShadow?: string; borderWidth?: number; borderColor?: string }

/** Elevation in the palette's shadow colour, which is clear in dark appearance. */
export const getShadows = (boxShadowColor: string, glowColor: string): { default: Shadow; pellizo: string } => ({
  default: { boxShadow: `0px 2px 8px 0px ${boxShadowColor}` },
  /** The glow under primary buttons, where `hasButtonGlow` wants one. It shows on dark grounds too. */
  pellizo: `0px 4px 16px 0px ${glowColor}59`,
})
