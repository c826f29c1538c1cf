import { getCheckinLocale } from '@/core/base/partnerLocales'
import { useAppLanguage } from '@/core/base/useAppLanguage'

/** The app language as the identity check names it. */
export const useCheckinLocale = () => getCheckinLocale(useAppLanguage().appLanguage)
