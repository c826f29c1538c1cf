import { startOfDay } from 'date-fns/startOfDay'
import { useNow } from '@/base/time/useNow'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useLicence } from '@/core/settings/useLicence'
import type { UserIdentityByRegulator } from '@/store/operations/verifications'
import { getIdentityDocument, toDay } from './identityRules'

/** What the back end knows of the player's identity document. */
export function useIdentityDocument(identity?: UserIdentityByRegulator) {
  const regulator = useConfigurationSettings()?.regulatorSettings?.regulator
  const { timeZone } = useLicence()
  const today = startOfDay(useNow())
  const { number = '', expirationDate } = getIdentityDocument(regulator, identity)
  const expiresOn = expirationDate ? toDay(expirationDate, timeZone) : undefined
  return { number, expiresOn, isExpired: !!expiresOn && expiresOn < today }
}
