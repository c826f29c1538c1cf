import type { ELanguage } from '@/base/enums'
import { getTranslation } from '@/store/helpers/getTranslation'
import type { GameCategory } from '@/store/operations/games'

/** What players read for a category or theme. */
export const getGroupTitle = ({ name, codeNameTranslations }: GameCategory, language: ELanguage) =>
  getTranslation(codeNameTranslations, language) || name || ''
