import { toScriptValue } from '@/base/pageValues'

/**
 * The widget keeps its bet slip in the page's storage. What a player leaves there is cleared before anybody else sees the
 * page; a visitor who logs in keeps the bets. Without an owner nobody knows yet whose page it is.
 */
export const buildOwnerScript = (owner?: string) =>
  owner === undefined
    ? ''
    : `(function (owner, last) {
  if (last && last !== owner) {
    localStorage.clear()
    sessionStorage.clear()
  }
  // A phone without room for another byte opens the sportsbook all the same.
  try {
    if (owner) localStorage.setItem('owner', owner)
  } catch (error) {}
})(${toScriptValue(owner)}, localStorage.getItem('owner'))`
