import { vary } from './vary'
import { velmoraBeDarkPalette, velmoraBeLightPalette } from './velmoraBe'

/** Zorevirerora: the Velmora design with green as brand and active colour. */
export const tarnexaLightPalette = vary(velmoraBeLightPalette, {
  surface: {
    action: {
      'active-default': '#87f83c',
      'active-hover': '#9df95f',
      'active-pressed': '#6dc734',
      'active-selected': '#7ae038',
      disabled: 'rgba(29, 29, 29, 0.07)',
    },
    gradient: {
      accent: {
        'brand-stop_1-default': '#87f83c',
        'brand-stop_2-default': '#34993d',
        'brand-stop_1-hovered': '#9df95f',
        'brand-stop_2-hovered': '#59ab60',
      },
    },
    'elevation-05': 'rgba(29, 29, 29, 0.07)',
    'brand-primary': '#87f83c',
  },
  text: {
    'warning-tertiary': '#030312',
    action: {
      'on-active': '#2b2b2b',
      'active-default': '#0f7f52',
      'active-hover': '#0d6946',
      'active-pressed': '#0b5a3f',
      'active-selected': '#0f7f52',
    },
  },
  border: {
    'brand-primary': '#87f83c',
    'divider-brand': '#87f83c',
    action: {
      'primary-selected': '#0f7f52',
      'secondary-selected': '#0f7f52',
      'tertiary-selected': '#0f7f52',
      'active-default': '#0f7f52',
      'active-hover': '#0d6946',
      'active-pressed': '#0b5a3f',
      'active-selected': '#0f7f52',
      disabled: 'rgba(29, 29, 29, 0.07)',
    },
  },
  icon: {
    'warning-tertiary': '#030312',
    action: {
      'on-active': '#2b2b2b',
      'active-default': '#0f7f52',
      'active-hover': '#0d6946',
      'active-pressed': '#0b5a3f',
      'active-selected': '#0f7f52',
    },
  },
})

export const tarnexaDarkPalette = vary(velmoraBeDarkPalette, {
  surface: {
    action: {
      'active-default': '#87f83c',
      'active-hover': '#9df95f',
      'active-pressed': '#6dc734',
      'active-selected': '#7ae038',
    },
    gradient: {
      accent: {
        'brand-stop_1-default': '#87f83c',
        'brand-stop_2-default': '#34993d',
        'brand-stop_1-hovered': '#9df95f',
        'brand-stop_2-hovered': '#59ab60',
      },
    },
    'brand-primary': '#87f83c',
  },
  text: {
    'info-primary': '#00bcd2',
    'success-primary': '#6ecc30',
    'warning-primary': '#d2c000',
    'error-primary': '#ff0800',
    action: {
      'on-active': '#030312',
      'active-default': '#87f83c',
      'active-hover': '#9df95f',
      'active-pressed': '#abfa77',
      'active-selected': '#87f83c',
    },
  },
  border: {
    'brand-primary': '#87f83c',
    'divider-brand': '#87f83c',
    info: '#00bcd2',
    warning: '#d2c000',
    action: {
      'primary-selected': '#87f83c',
      'secondary-selected': '#87f83c',
      'tertiary-selected': '#87f83c',
      'active-default': '#87f83c',
      'active-hover': '#9df95f',
      'active-pressed': '#abfa77',
      'active-selected': '#87f83c',
    },
  },
  icon: {
    'info-primary': '#00bcd2',
    'info-secondary': '#00bcd2',
    'success-primary': '#6ecc30',
    'warning-primary': '#d2c000',
    'warning-secondary': '#d2c000',
    'error-primary': '#ff0800',
    action: {
      'on-active': '#030312',
      'active-default': '#87f83c',
      'active-hover': '#9df95f',
      'active-pressed': '#abfa77',
      'active-selected': '#87f83c',
    },
  },
})
