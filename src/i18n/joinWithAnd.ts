import { useAppLanguageStore } from './language/useAppLanguageStore'
import { translate } from './useTranslation'

/** "a, b and c" in the app language. */
export function joinWithAnd(texts: readonly string[]) {
  const comma = useAppLanguageStore.getState().appLanguage === 'ZH' ? '、' : ', '
  const start = texts.slice(0, -1).join(comma)
  const end = texts.at(-1) ?? ''
  return start ? `${start} ${translate('common.and')} ${end}` : end
}
