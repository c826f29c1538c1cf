import type { EReasonNotAllowedToPlay } from '@/store/enums'
import type { AuthenticatedStartup } from '@/store/operations/authentication'

/** Breaks from play: the player's own, and those in the regulator's exclusion list. */
const breaks: readonly EReasonNotAllowedToPlay[] = ['PlayingBreak', 'SelfExcluded', 'InRegulatorBlockedList']

/** Whoever takes a break from play must not be asked for money. */
export const isOnBreak = (startup?: AuthenticatedStartup) =>
  !!startup?.allowedGames?.reasonsNotAllowedToPlay?.some(reason => breaks.includes(reason))
