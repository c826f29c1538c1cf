import { format } from 'date-fns/format'
import { isValid } from 'date-fns/isValid'
import { parseISO } from 'date-fns/parseISO'
import type { ERegulator } from '@/base/enums'
import { brands } from '@/brands/brands'
import type { TenantName } from '@/brands/config.types'
import type { UserProfile } from '@/store/operations/account'
import { findIdentity } from './findIdentity'

/** The identity check has one flow per brand, and some brands have another one for players who live in Belgium. */
export function getFlowVariant(tenant: TenantName, countryCode?: string) {
  const { belgium, elsewhere } = brands[tenant].identityFlows
  return countryCode === 'BE' ? belgium : elsewhere
}

/** What is known of the player, so that the check can compare it; unknown fields are left out. */
export function getKnownUser(externalId: string, regulator?: ERegulator, identity?: UserProfile['identity']) {
  const [known, personalNumber] = findIdentity(regulator, identity)
  const { birthdate, firstName, lastName } = known ?? {}
  const date = birthdate ? parseISO(birthdate) : undefined
  return {
    externalId,
    ...(isValid(date) && { birthdate: format(date!, 'yyyy-MM-dd') }),
    ...(firstName && { firstName }),
    ...(lastName && { lastName }),
    ...(personalNumber && { personalNumber }),
  }
}
