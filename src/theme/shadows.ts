type Shadow = { boxShadow?: string; borderWidth?: number; borderColor?: string }

/** Elevation in the palette's shadow colour, which is clear in dark appearance. */
export const getShadows = (boxShadowColor: string): { default: Shadow; pellizo: string } => ({
  default: { boxShadow: `0px 2px 8px 0px ${boxShadowColor}` },
  /** The glow under Pellizo's primary buttons. It shows on dark grounds, so it has a colour of its own. */
  pellizo: '0px 4px 16px 0px rgba(255, 77, 0, 0.35)',
})
