import { updateAppLanguage, useAppLanguageStore } from './useAppLanguageStore'

export const useAppLanguage = () => ({
  appLanguage: useAppLanguageStore(state => state.appLanguage),
  updateAppLanguage,
})
