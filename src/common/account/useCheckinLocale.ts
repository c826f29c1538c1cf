import { getCheckinLocale } from '@/i18n/language/partnerLocales'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'

/** The app language as the identity check names it. */
export const useCheckinLocale = () => getCheckinLocale(useAppLanguage().appLanguage)
