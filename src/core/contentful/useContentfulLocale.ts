import { getContentfulLocale } from '@/core/base/language/partnerLocales'
import { useAppLanguageStore } from '@/core/base/language/useAppLanguageStore'

/** The CMS's name of the app language; every read sends it. */
export const useContentfulLocale = () => getContentfulLocale(useAppLanguageStore(state => state.appLanguage))
