import { askForTurn } from '@/core/prompts/usePrompt'
import { pushPlace, resetTo, tellLinkOpened } from './navigationRef'
import { findTabPage, type Menu } from './pagePlace'
import type { Target } from './resolveDeepLink'

export const HOME: Target = { name: 'Root', params: {} }

/**
 * Opens the place of a link: tabs and the home page take the place of all that is open, a game that of another game with
 * all above it, and everything else opens above. What closes others waits until nothing is being paid.
 */
export function openTarget({ name, params }: Target, menus: readonly Menu[]) {
  const tabPage = findTabPage(menus, params.urlIdentifier)
  const isInTabs = !!tabPage || (name === 'Root' && !params.urlIdentifier)
  const open = () =>
    isInTabs ? resetTo({ name: 'Root', params: { ...params, context: tabPage?.context } }) : pushPlace(name, params)
  tellLinkOpened()
  if (isInTabs || name === 'PlayGame') askForTurn('replacement', open)
  else open()
}
