import { getAltenarLocale } from '@/i18n/language/partnerLocales'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'

/** The app language as the sportsbook widget names it. */
export const useAltenarLocale = () => getAltenarLocale(useAppLanguage().appLanguage)
