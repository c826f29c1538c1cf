import { withColon } from '@/base/format/withColon'
import { i18n } from './setupI18n'
import type { TextGroup, TextKey, TextValue } from './Texts'
import { findTextKey, translate } from './useTranslation'

export type Refusal = {
  /** The texts of this action's reasons. */
  group?: TextGroup
  /** What fits when the reason has no text of its own. */
  general?: TextKey
  /** For placeholders in any of these texts. */
  values?: Readonly<Record<string, TextValue | undefined>>
  /** Which of several things was refused. */
  subject?: string
}

/**
 * What a player reads when the back end refuses: the reason's own text, else the action's, else the common one.
 * The reason is the member of the error body that the operation fills, such as `type` or `errorReason`.
 */
export function getRefusalText(reason: unknown, { group, general, values, subject }: Refusal = {}) {
  const own = group && typeof reason === 'string' ? findTextKey(group, reason) : undefined
  const key: string = own ?? general ?? 'common.somethingWentWrongErrorMessage'
  const text = (translate as (key: string, values?: Refusal['values']) => string)(key, values)
  // Tags are for links, which only a form can show.
  const words = text.replaceAll(/<\/?\w+>/g, '')
  return subject ? `${withColon(subject, i18n.language)} ${words}` : words
}
