import type { EReasonNotAllowedToPlay } from '@/store/enums'
import type { AllowedToPlayStatus } from '@/store/operations/authentication'

const missingVerifications: readonly EReasonNotAllowedToPlay[] = [
  'AddressNotVerified',
  'BankAccountNotVerified',
  'EmailNotVerified',
  'IdentityNotVerified',
]

/**
 * Whether a player must leave play alone: on a break, at a limit, under investigation. Who only lacks a verification may
 * still be invited, as the way to it is the player's own.
 */
export function isBarredFromPlay({ isAllowedToPlay, reasonsNotAllowedToPlay: reasons }: AllowedToPlayStatus = {}) {
  return (
    isAllowedToPlay === false && !(reasons?.length && reasons.every(reason => missingVerifications.includes(reason)))
  )
}

/** A time limit, a break, an exclusion, an investigation. */
const endsOfPlay: readonly EReasonNotAllowedToPlay[] = [
  'InRegulatorBlockedList',
  'LoginSessionLimitExceeded',
  'PlayingBreak',
  'SelfExcluded',
  'SessionLimitExceeded',
  'UnderInvestigation',
]

/**
 * Whether what is being played must end too. Any other reason only keeps the player from starting: a win may bring one in
 * the middle of a round.
 */
export const mustStopPlaying = ({ isAllowedToPlay, reasonsNotAllowedToPlay: reasons }: AllowedToPlayStatus = {}) =>
  isAllowedToPlay === false && !!reasons?.some(reason => endsOfPlay.includes(reason))
