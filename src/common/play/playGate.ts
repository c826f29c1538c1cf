export type PlayMode = 'play' | 'demo'

type Player = { isLoggedIn: boolean; isAllowedToPlay?: boolean; requiresLoginForDemo?: boolean }

/** What stands between a player and a game. A permission that is not known yet counts as given: the back end decides. */
export function getPlayGate(mode: PlayMode, { isLoggedIn, isAllowedToPlay, requiresLoginForDemo }: Player) {
  if (!isLoggedIn) return mode === 'play' || requiresLoginForDemo ? 'signIn' : 'open'
  return isAllowedToPlay === false ? 'refused' : 'open'
}
