import type { ELanguage } from '@/base/enums'
import { read } from '@/store/operation'

export type LanguageEntry = { language: ELanguage; description: string }

export const localization = {
  GetLanguages: read('/localization/languages').query<Record<string, never>>().list<LanguageEntry>(),
}
