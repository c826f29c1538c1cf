import { StyleSheet } from 'react-native-unistyles'
import { config } from '@/platform/config'
import { makeReadable } from './makeReadable'
import { startingLook } from './startingLook'
import { tenantThemes } from './tenantThemes'
import type { AppTheme } from './themes'

declare module 'react-native-unistyles' {
  export interface UnistylesThemes {
    dark: AppTheme
    light: AppTheme
  }
}

const { dark, light } = tenantThemes[config.TENANT_NAME]

StyleSheet.configure({
  themes: { dark: makeReadable(dark), light: makeReadable(light) },
  settings: startingLook[config.TENANT_NAME] === 'system' ? { adaptiveThemes: true } : { initialTheme: 'dark' },
})
