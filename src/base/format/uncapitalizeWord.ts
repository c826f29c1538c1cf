import { ELanguage } from '@/base/enums'
import { uncapitalize } from './uncapitalize'

/** A word as it stands within a sentence; German nouns keep their capital wherever they stand. */
export const uncapitalizeWord = (word: string, language?: string) =>
  language === ELanguage.DE ? word : uncapitalize(word)
