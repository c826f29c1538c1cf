import { StyleSheet } from 'react-native-unistyles'
import { config } from '@/platform/config'
import { tenantThemes } from './tenantThemes'
import type { AppTheme } from './themes'

declare module 'react-native-unistyles' {
  export interface UnistylesThemes {
    dark: AppTheme
    light: AppTheme
  }
}

const { dark, light, followsDevice } = tenantThemes[config.TENANT_NAME]

StyleSheet.configure({
  themes: { dark, light },
  settings: {
    ...(followsDevice ? { adaptiveThemes: true } : { initialTheme: 'dark' }),
    // With variables, style sheets in the browser would compare and mix the text "var(--…)" instead of a colour.
    CSSVars: false,
  },
})

/** Whether this tenant has a light and a dark look to choose from. */
export const hasThemeSwitching = () => dark !== light
