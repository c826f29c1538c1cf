import { translate } from '@/i18n/useTranslation'

/** "a, b and c" in the app language. */
export function joinWithAnd(texts: readonly string[]) {
  const start = texts.slice(0, -1).join(', ')
  const end = texts.at(-1) ?? ''
  return start ? `${start} ${translate('common.and')} ${end}` : end
}
