import { getAltenarLocale } from '@/core/base/partnerLocales'
import { useAppLanguage } from '@/core/base/useAppLanguage'

/** The app language as the sportsbook widget names it. */
export const useAltenarLocale = () => getAltenarLocale(useAppLanguage().appLanguage)
