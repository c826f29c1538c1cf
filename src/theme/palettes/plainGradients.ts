import type { Palette } from './Palette'

type NeutralGradients = {
  surfaceNeutral: Palette['surface']['gradient']['neutral']
  borderAccent: Palette['border']['gradient']['accent']
  borderNeutral: Palette['border']['gradient']['neutral']
}

/** The neutral gradients of every tenant that draws none. */
export const plainGradients: NeutralGradients = {
  surfaceNeutral: {
    'primary-stop_1-default': '#ffffff',
    'primary-stop_2-default': '#ffffff',
    'primary-stop_1-hovered': '#ffffff',
    'primary-stop_2-hovered': '#ffffff',
    'primary-stop_1-disabled': '#ffffff',
    'primary-stop_2-disabled': '#ffffff',
    'secondary-stop_1-default': '#ffffff',
    'secondary-stop_2-default': '#ffffff',
    'secondary-stop_1-hovered': '#ffffff',
    'secondary-stop_2-hovered': '#ffffff',
    'secondary-stop_1-disabled': '#ffffff',
    'secondary-stop_2-disabled': '#ffffff',
  },
  borderAccent: {
    'primary-stop_1-default': '#ffffff',
    'primary-stop_2-default': '#ffffff',
    'primary-stop_1-hovered': '#ffffff',
    'primary-stop_2-hovered': '#ffffff',
    'secondary-stop_1-default': '#ffffff',
    'secondary-stop_2-default': '#ffffff',
    'secondary-stop_1-hovered': '#ffffff',
    'secondary-stop_2-hovered': '#ffffff',
    'secondary-stop_1-disabled': '#ffffff',
    'secondary-stop_2-disabled': '#ffffff',
  },
  borderNeutral: {
    'primary-stop_1-default': '#ffffff',
    'primary-stop_2-default': '#ffffff',
    'primary-stop_1-hovered': '#ffffff',
    'primary-stop_2-hovered': '#ffffff',
    'primary-stop_1-disabled': '#ffffff',
    'primary-stop_2-disabled': '#ffffff',
    'secondary-stop_1-default': '#ffffff',
    'secondary-stop_2-default': '#ffffff',
    'secondary-stop_1-disabled': '#ffffff',
    'secondary-stop_2-disabled': '#ffffff',
  },
}
