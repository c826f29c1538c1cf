import { joinWithAnd } from '@/core/base/joinWithAnd'
import { useAppLanguage } from '@/core/base/useAppLanguage'
import { getTranslation } from '@/store/helpers/getTranslation'
import type { ActionBundleAction } from '@/store/records/action-bundles'
import { useActionSubTypeLabel } from './useActionSubTypeLabel'

/** What rewards are called together: by their kinds, else by their own names. */
export function useRewardNames(actions: readonly ActionBundleAction[]) {
  const { appLanguage } = useAppLanguage()
  const getLabel = useActionSubTypeLabel()
  const subTypes = actions.flatMap(({ actionSubTypes = [] }) => actionSubTypes)
  const texts = subTypes.length ? subTypes.map(getLabel) : actions.map(({ name }) => getTranslation(name, appLanguage))
  return { names: joinWithAnd([...new Set(texts)].filter(text => !!text) as string[]), subTypes }
}
