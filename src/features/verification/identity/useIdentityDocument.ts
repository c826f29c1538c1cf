import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useLicence } from '@/core/settings/useLicence'
import type { UserIdentityByRegulator } from '@/store/operations/verifications'
import { getIdentityDocument, toDay } from './identityRules'

/** What the back end knows of the player's identity document. */
export function useIdentityDocument(identity?: UserIdentityByRegulator) {
  const regulator = useConfigurationSettings()?.regulatorSettings?.regulator
  const { timeZone } = useLicence()
  const { number = '', expirationDate } = getIdentityDocument(regulator, identity)
  return { number, expiresOn: expirationDate ? toDay(expirationDate, timeZone) : undefined }
}
