import { getCheckinLocale } from '@/core/base/language/partnerLocales'
import { useAppLanguage } from '@/core/base/language/useAppLanguage'

/** The app language as the identity check names it. */
export const useCheckinLocale = () => getCheckinLocale(useAppLanguage().appLanguage)
