import { getAltenarLocale } from '@/core/base/language/partnerLocales'
import { useAppLanguage } from '@/core/base/language/useAppLanguage'

/** The app language as the sportsbook widget names it. */
export const useAltenarLocale = () => getAltenarLocale(useAppLanguage().appLanguage)
