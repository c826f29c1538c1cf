import { UnistylesRuntime, useUnistyles } from 'react-native-unistyles'
import { THEME_STORAGE_KEY } from '@/base/constants'
import { deviceStore } from '@/base/storage/AppStorage'
import { device } from '@/platform/device'
import { readThemeChoice, type ThemeChoice } from '@/theme/appearance'

function applyTheme(choice: ThemeChoice) {
  UnistylesRuntime.setAdaptiveThemes(false)
  UnistylesRuntime.setTheme(choice === 'system' ? device.appearance : choice)
  // The device's look is in force already: one that a browser sets in this step stays when the device's changes.
  if (choice === 'system') UnistylesRuntime.setAdaptiveThemes(true)
}

/** Brings back the player's choice before anything is drawn; without one the tenant's own setting holds. */
export function restoreTheme() {
  const stored = readThemeChoice()
  if (stored) applyTheme(stored)
}

function setTheme(choice: ThemeChoice) {
  deviceStore.set(THEME_STORAGE_KEY, JSON.stringify(choice))
  applyTheme(choice)
}

/** The look in force, and what changes it. */
export function useTheme(): [ThemeChoice, typeof setTheme] {
  const { rt } = useUnistyles()
  return [rt.hasAdaptiveThemes ? 'system' : (rt.themeName ?? 'system'), setTheme]
}
