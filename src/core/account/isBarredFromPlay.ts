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
