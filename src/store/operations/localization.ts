import { read } from '@/store/operation'
import type { LanguageEntry } from '@/store/records/localization'

export const localization = {
  GetLanguages: read('/localization/languages').query<Record<string, never>>().answer<LanguageEntry[]>(),
}
