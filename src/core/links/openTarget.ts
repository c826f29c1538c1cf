import { useNavigationsQuery } from '@/core/contentful/client/reads'
import { isNavigationCollectionItem } from '@/core/contentful/guards'
import { getObstacles } from '@/core/prompts/getObstacles'
import { askForTurn } from '@/core/prompts/usePrompt'
import { client } from '@/core/queryClient'
import {
  DEPOSIT_FORM_SHEET_ROUTE_NAMES,
  DEPOSIT_ROUTE_NAMES,
  hasRouteOf,
  PLAY_ROUTE_NAMES,
} from '@/core/screens/routeNames'
import { holdLogin } from '@/core/session/login'
import { showPlayerToast } from '@/core/session/showPlayerToast'
import { translate } from '@/i18n/useTranslation'
import type { Place } from './linkAction'
import { isShown, navigationRef, pushPlace, resetTo, tellLinkOpened } from './navigationRef'
import { findTabPage } from './pagePlace'
import type { Target } from './resolveDeepLink'

export const HOME: Target = { name: 'Root', params: {} }

/** The menus as they were read for the screens. */
const findMenus = () =>
  useNavigationsQuery
    .findAnswers(client)
    .flatMap(({ navigationCollection }) => navigationCollection?.items ?? [])
    .filter(isNavigationCollectionItem)

const depositForms: readonly string[] = [...DEPOSIT_ROUTE_NAMES, ...DEPOSIT_FORM_SHEET_ROUTE_NAMES]

/**
 * Tells a player who is paying that the place opens afterwards. The answer says later whether it is still wanted: not if
 * something else has opened meanwhile, nor over the form from which the player pays again.
 */
function postpone() {
  const listOpen = () => navigationRef.getRootState()?.routes ?? []
  const known = listOpen().map(({ key }) => key)
  showPlayerToast({ id: 'PostponedLinkToast', description: translate('common.opensAfterPaymentMessage'), type: 'info' })
  return () =>
    listOpen().every(({ key }) => known.includes(key)) && !depositForms.includes(listOpen().at(-1)?.name ?? '')
}

let askToLeave: (() => Promise<boolean>) | undefined
/** For what the player has paid for: nothing takes its place before he has left it by this question. */
export function askBeforeLeaving(ask: () => Promise<boolean>) {
  askToLeave = ask
  return () => {
    if (askToLeave === ask) askToLeave = undefined
  }
}

/** Opens what takes the place of others. It waits until nothing is being paid. */
export function openInstead(open: () => unknown) {
  // If the login ends with the payment, the next player would find a game that somebody else has chosen.
  const isSameLogin = holdLogin()
  const isWanted = getObstacles().includes('payment') ? postpone() : () => true
  askForTurn('replacement', async () => {
    if (!isSameLogin() || !isWanted()) return
    if (!askToLeave || ((await askToLeave()) && isSameLogin())) open()
  })
}

/**
 * Opens the place of a link: tabs and the home page take the place of all that is open, a game that of another game with
 * all above it, and everything else opens above. What is played waits until nothing is being paid.
 */
export function openTarget({ name, params = {} }: Place) {
  const tabPage = findTabPage(findMenus(), params.urlIdentifier)
  const isInTabs = !!tabPage || (name === 'Root' && !params.urlIdentifier)
  const open = () =>
    isInTabs ? resetTo({ name: 'Root', params: { ...params, context: tabPage?.context } }) : pushPlace(name, params)
  tellLinkOpened()
  if (!isInTabs && isShown(name, params)) return
  if (isInTabs || hasRouteOf([{ name }], PLAY_ROUTE_NAMES)) openInstead(open)
  else open()
}
