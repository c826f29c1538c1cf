import { getContentfulLocale } from '@/i18n/language/partnerLocales'
import { useAppLanguageStore } from '@/i18n/language/useAppLanguageStore'

/** The CMS's name of the app language; every read sends it. */
export const useContentfulLocale = () => getContentfulLocale(useAppLanguageStore(state => state.appLanguage))
