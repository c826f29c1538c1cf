import type { ERegulator } from '@/base/enums'
import type { UserIdentity, UserProfile } from '@/store/operations/account'

/** Who the player is to the regulator, with the number that stands on the player's documents. */
export function findIdentity(regulator?: ERegulator, identity?: UserProfile['identity']) {
  const { bgcUserIdentity: bgc, dgojUserIdentity: dgoj, ksaUserIdentity: ksa } = identity ?? {}
  const identities: Partial<Record<ERegulator, [UserIdentity | undefined, string | undefined]>> = {
    BGC: [bgc, bgc?.nationalNumberV2],
    DGOJ: [dgoj, dgoj?.nationalNumber],
    KSA: [ksa, ksa?.identityCardNumber],
  }
  return (regulator && identities[regulator]) ?? []
}
