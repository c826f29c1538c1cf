import { vary } from './vary'
import { velmoraBeDarkPalette, velmoraBeLightPalette } from './velmoraBe'

export const dravenaEsLightPalette = vary(velmoraBeLightPalette, {
  surface: {
    action: {
      'secondary-default': '#f1f2f9',
      'secondary-hover': '#e7e8f0',
      'secondary-pressed': '#d4d5dd',
      'secondary-selected': '#dedfe7',
      'tertiary-default': '#f1f2f9',
      'tertiary-hover': '#e7e8f0',
      'tertiary-pressed': '#d9dae2',
      'tertiary-selected': '#e7e9f2',
      inactive: '#7e7e8e',
      disabled: 'rgba(21, 17, 17, 0.07)',
    },
    gradient: {
      accent: {
        'primary-stop_2-default': '#3faf49',
        'primary-stop_2-hovered': '#62bd6a',
      },
    },
    'main-primary': '#f1f2f9',
    secondary: '#e7e9f2',
    tertiary: '#d7dae9',
    'elevation-01': '#30313a',
    'elevation-02': '#494a52',
    'elevation-03': '#626269',
    overlay: 'rgba(9, 12, 29, 0.75)',
    'elevation-05': 'rgba(21, 17, 17, 0.07)',
    root: '#e9ebf8',
    'overlay-clear': '#f1f2f9',
  },
  text: {
    secondary: '#4f4e5f',
    tertiary: '#606071',
    'warning-tertiary': '#030312',
    action: {
      'on-primary': '#2c2b3c',
      'tertiary-default': '#2c2b3c',
      disabled: '#9596a3',
    },
  },
  border: {
    primary: '#2c2b3c',
    action: {
      inactive: '#7e7e8e',
      disabled: 'rgba(21, 17, 17, 0.07)',
    },
  },
  icon: {
    primary: '#2c2b3c',
    'warning-tertiary': '#030312',
    action: {
      'on-primary': '#2c2b3c',
      'tertiary-default': '#2c2b3c',
      disabled: '#9596a3',
    },
  },
  focus: '#0355b9',
})

export const dravenaEsDarkPalette = vary(velmoraBeDarkPalette, {
  surface: {
    action: {
      'secondary-default': '#3d4963',
      'secondary-hover': '#4d586f',
      'secondary-pressed': '#5c667c',
      'secondary-selected': '#545f76',
      'tertiary-default': '#222a3b',
      'tertiary-hover': '#2f3747',
      'tertiary-pressed': '#414856',
      'tertiary-selected': '#3d4963',
      inactive: '#8d9ec5',
    },
    gradient: {
      accent: {
        'brand-stop_1-hovered': '#ff342e',
        'brand-stop_2-hovered': '#b83947',
        'stop_1-disabled': '#556380',
        'stop_2-disabled': '#3d4963',
      },
    },
    'main-primary': '#222a3b',
    secondary: '#3d4963',
    tertiary: '#8d9ec5',
    'elevation-02': '#21252f',
    'elevation-03': '#3c4354',
    'success-primary': '#87f83c',
  },
  text: {
    secondary: '#e1e5ef',
    tertiary: '#c7cfe2',
    'info-primary': '#00bcd2',
    'warning-primary': '#d2c000',
    'error-primary': '#ff0800',
    action: {
      'secondary-pressed': '#e1e5ef',
      'tertiary-pressed': '#e1e5ef',
      inactive: '#e1e5ef',
    },
  },
  border: {
    secondary: '#8d9ec5',
    tertiary: '#8d9ec5',
    'divider-light': '#3d4963',
    success: '#87f83c',
    info: '#00bcd2',
    warning: '#d2c000',
    action: {
      'secondary-default': '#c7cfe2',
      'secondary-hover': '#d1d8e7',
      'secondary-pressed': '#d8ddeb',
      'tertiary-default': '#8d9ec5',
      'tertiary-hover': '#a2afcf',
      'tertiary-pressed': '#afbbd6',
      inactive: '#8d9ec5',
    },
  },
  icon: {
    secondary: '#e1e5ef',
    tertiary: '#c7cfe2',
    'info-primary': '#00bcd2',
    'info-secondary': '#00bcd2',
    'success-secondary': '#87f83c',
    'warning-primary': '#d2c000',
    'warning-secondary': '#d2c000',
    'error-primary': '#ff0800',
    action: {
      'secondary-pressed': '#e1e5ef',
      'tertiary-pressed': '#e1e5ef',
      inactive: '#e1e5ef',
    },
  },
})
