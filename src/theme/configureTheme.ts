import { Platform } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { brand } from '@/brands/brand'
import { config } from '@/brands/config'
import { makeReadable } from './makeReadable'
import { tenantThemes } from './tenantThemes'
import type { AppTheme, BrandTheme } from './themes'

declare module 'react-native-unistyles' {
  export interface UnistylesThemes {
    dark: AppTheme
    light: AppTheme
  }
}

const { dark, light } = tenantThemes[config.TENANT_NAME]

/** Up to version 8 Android draws no shadows, so cards get a border there. */
const hasShadows = Platform.OS !== 'android' || Platform.Version >= 28

function prepare(theme: BrandTheme): AppTheme {
  const { shadows, ...rest } = makeReadable(theme)
  const line = { borderWidth: 1, borderColor: theme.color['box-shadow'] }
  return { ...rest, shadows: hasShadows ? shadows : { ...shadows, default: line } }
}

StyleSheet.configure({
  themes: { dark: prepare(dark), light: prepare(light) },
  settings: brand.startingLook === 'system' ? { adaptiveThemes: true } : { initialTheme: 'dark' },
})
