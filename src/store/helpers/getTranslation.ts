import type { ELanguage } from '@/base/enums'
import { defaultLanguage } from '@/i18n/language/useAppLanguageStore'
import type { Translation } from '@/store/records/common'

export const getDefaultLanguage = () => defaultLanguage

/** The text in the language, else in the tenant's own, else the first there is. */
export function getTranslation(translations: Translation[] | null | undefined, language: ELanguage) {
  const find = (wanted: ELanguage) => translations?.find(translation => translation.language === wanted)
  return (find(language) ?? find(getDefaultLanguage()) ?? translations?.[0])?.content ?? ''
}
