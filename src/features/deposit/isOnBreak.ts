import type { EReasonNotAllowedToPlay } from '@/store/enums'
import type { AuthenticatedStartup } from '@/store/operations/authentication'

/** Breaks from play: the player's own, and those in the regulator's exclusion list. */
const breaks: readonly EReasonNotAllowedToPlay[] = ['PlayingBreak', 'SelfExcluded', 'InRegulatorBlockedList']

/** Whoever takes a break from play can't deposit, and must not be asked for money. */
export const findBreak = (startup?: AuthenticatedStartup) =>
  startup?.allowedGames?.reasonsNotAllowedToPlay?.find(reason => breaks.includes(reason))

export const isOnBreak = (startup?: AuthenticatedStartup) => !!findBreak(startup)
