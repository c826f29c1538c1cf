import { vary } from './vary'
import { velmoraBeDarkPalette, velmoraBeLightPalette } from './velmoraBe'

export const velmoraNlLightPalette = vary(velmoraBeLightPalette, {
  surface: {
    action: {
      disabled: 'rgba(29, 29, 29, 0.07)',
    },
    'elevation-05': 'rgba(29, 29, 29, 0.07)',
  },
  text: {
    'warning-tertiary': '#fdeaeb',
    action: {
      'secondary-hover': '#34993d',
    },
  },
  border: {
    action: {
      'active-default': '#ff0800',
      disabled: 'rgba(29, 29, 29, 0.07)',
    },
  },
  icon: {
    action: {
      'active-default': '#ff0800',
    },
  },
})

export const velmoraNlDarkPalette = vary(velmoraBeDarkPalette, {
  surface: {
    gradient: {
      accent: {
        'brand-stop_1-hovered': '#e88080',
        'brand-stop_2-hovered': '#932a2a',
      },
    },
  },
  text: {
    'primary-invert': '#0c0e12',
  },
  icon: {
    'error-secondary': '#f0474d',
  },
})
