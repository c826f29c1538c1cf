import { getContentfulLocale } from '@/core/base/partnerLocales'
import { useAppLanguageStore } from '@/core/base/useAppLanguageStore'

/** The CMS's name of the app language; every read sends it. */
export const useContentfulLocale = () => getContentfulLocale(useAppLanguageStore(state => state.appLanguage))
