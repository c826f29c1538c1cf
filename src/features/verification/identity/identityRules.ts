import { EIdVerificationProvider, isMember, type ERegulator } from '@/base/enums'
import { formatDate } from '@/base/format/formatDate'
import type { LicenceRules } from '@/core/settings/licenceRules'
import type { UserIdentityByRegulator } from '@/store/operations/verifications'
import type { UnixSeconds } from '@/store/records/common'

type IdentityDocument = { number?: string; expirationDate?: UnixSeconds }

/** What the player's regulator holds of the identity document. */
export function getIdentityDocument(regulator?: ERegulator, identity?: UserIdentityByRegulator): IdentityDocument {
  const { bgcUserIdentity: bgc, dgojUserIdentity: dgoj, ksaUserIdentity: ksa } = identity ?? {}
  const documents: Partial<Record<ERegulator, IdentityDocument>> = {
    BGC: { number: bgc?.passportNumber || bgc?.nationalNumberV2, expirationDate: bgc?.expirationDate },
    DGOJ: { number: dgoj?.nationalNumber, expirationDate: dgoj?.expirationDate },
    KSA: { number: ksa?.identityCardNumber, expirationDate: ksa?.expirationDate },
  }
  return (regulator && documents[regulator]) ?? {}
}

/**
 * The day on which a document ends. It has no time, so it's the same wherever the phone is; the back end gives a moment of
 * it by the clock of the licence.
 */
export function toDay(seconds: UnixSeconds, timeZone: string) {
  const [year = 0, month = 0, day] = formatDate(seconds * 1000, 'zh', { timeZone })
    .split('/')
    .map(Number)
  return new Date(year, month - 1, day)
}

/**
 * Whether players may send photos of their identity document. Without a provider, or with one that this version doesn't
 * know, there is no other way.
 */
export const shouldShowManualUploadOption = (
  { hasIdentityUpload }: Pick<LicenceRules, 'hasIdentityUpload'>,
  provider?: EIdVerificationProvider | null,
) => hasIdentityUpload || !isMember(EIdVerificationProvider, provider)
