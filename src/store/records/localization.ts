import type { ELanguage } from '@/store/enums'

export type LanguageEntry = { language: ELanguage; description: string }
