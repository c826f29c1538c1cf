import { useNavigationsQuery } from '@/core/contentful/client/reads'
import { isNavigationCollectionItem } from '@/core/contentful/guards'
import { askForTurn } from '@/core/prompts/usePrompt'
import { client } from '@/core/queryClient'
import { holdLogin } from '@/core/session/login'
import { pushPlace, resetTo, tellLinkOpened } from './navigationRef'
import { findTabPage } from './pagePlace'
import type { Target } from './resolveDeepLink'

export const HOME: Target = { name: 'Root', params: {} }

/** The menus as they were read for the screens. */
const findMenus = () =>
  useNavigationsQuery
    .findAnswers(client)
    .flatMap(({ navigationCollection }) => navigationCollection?.items ?? [])
    .filter(isNavigationCollectionItem)

/**
 * Opens the place of a link: tabs and the home page take the place of all that is open, a game that of another game with
 * all above it, and everything else opens above. What closes others waits until nothing is being paid.
 */
export function openTarget({ name, params }: Target) {
  const tabPage = findTabPage(findMenus(), params.urlIdentifier)
  const isInTabs = !!tabPage || (name === 'Root' && !params.urlIdentifier)
  const open = () =>
    isInTabs ? resetTo({ name: 'Root', params: { ...params, context: tabPage?.context } }) : pushPlace(name, params)
  tellLinkOpened()
  // If the login ends with the payment, the next player would find a game that somebody else has chosen.
  const isSameLogin = holdLogin()
  if (isInTabs || name === 'PlayGame') askForTurn('replacement', () => isSameLogin() && open())
  else open()
}
