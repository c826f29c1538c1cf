import { joinWithAnd } from '@/i18n/joinWithAnd'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { getTranslation } from '@/store/helpers/getTranslation'
import type { ActionBundleAction } from '@/store/operations/action-bundles'
import { useActionSubTypeLabel } from './useActionSubTypeLabel'

/** What rewards are called together: by their kinds as far as the app can name them, else by their own names. */
export function useRewardNames(actions: readonly ActionBundleAction[]) {
  const { appLanguage } = useAppLanguage()
  const getLabel = useActionSubTypeLabel()
  const subTypes = actions.flatMap(({ actionSubTypes = [] }) => actionSubTypes)
  const labels = subTypes.map(getLabel).filter(label => !!label) as string[]
  const texts = labels.length ? labels : actions.map(({ name }) => getTranslation(name, appLanguage)).filter(Boolean)
  return { names: joinWithAnd([...new Set(texts)]), subTypes }
}
