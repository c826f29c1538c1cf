import { UnistylesRuntime, useUnistyles } from 'react-native-unistyles'
import { THEME_STORAGE_KEY } from '@/core/base/constants'
import { deviceStore } from '@/core/base/storage/AppStorage'
import { readThemeChoice, type ThemeChoice } from './appearance'

function applyTheme(choice: ThemeChoice) {
  UnistylesRuntime.setAdaptiveThemes(choice === 'system')
  if (choice !== 'system') UnistylesRuntime.setTheme(choice)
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
