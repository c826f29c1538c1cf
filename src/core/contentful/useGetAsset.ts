import type { ELanguage } from '@/base/enums'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { isLanguageSupported } from '@/i18n/language/useAppLanguageStore'

/** Picks the entry of the app language from a table that has one for each language, or the one for all others. */
export function useGetAsset() {
  const { appLanguage } = useAppLanguage()
  return <Asset>(table: { default: Asset } & Partial<Record<ELanguage, Asset>>) =>
    (isLanguageSupported(appLanguage) ? table[appLanguage] : undefined) ?? table.default
}
