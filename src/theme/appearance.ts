import { THEME_STORAGE_KEY } from '@/base/constants'
import { readStored } from '@/base/storage/AppStorage'
import { brand } from '@/brands/brand'
import { config } from '@/brands/config'
import { device } from '@/platform/device'
import { tenantThemes } from './tenantThemes'

const choices = ['system', 'light', 'dark'] as const
export type ThemeChoice = (typeof choices)[number]

/** What the player has chosen, if anything. */
export function readThemeChoice() {
  const stored = readStored(THEME_STORAGE_KEY)
  return choices.find(choice => choice === stored)
}

/** Whether the app looks light or dark, which some brands always do; known before it has a theme. */
export function getAppearance() {
  const choice = readThemeChoice() ?? brand.startingLook
  return tenantThemes[config.TENANT_NAME][choice === 'system' ? device.appearance : choice].appearance
}
