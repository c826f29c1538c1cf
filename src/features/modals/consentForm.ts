import type { ConsentPreference } from '@/store/operations/account'
import type { ServiceContractToSign } from '@/store/operations/service-contracts'

export type ConsentField = `serviceContracts.${number}` | `preferences.${number}`
export type Consents = { serviceContracts: ServiceContractToSign[]; preferences: ConsentPreference[] }
export type ConsentValues = Partial<Record<ConsentField, boolean>>

/** How the boxes stand before the player touches them. */
export const getStartValues = ({ serviceContracts, preferences }: Consents): ConsentValues =>
  Object.fromEntries([
    ...serviceContracts.map(({ id }) => [`serviceContracts.${id}`, false]),
    ...preferences.map(({ preferenceId, accepted }) => [`preferences.${preferenceId}`, accepted]),
  ])

/** The boxes that still have to be ticked: every contract, marked as required or not, but only some preferences. */
export function findMissingConsents({ serviceContracts, preferences }: Consents, values: ConsentValues) {
  const needed: ConsentField[] = [
    ...serviceContracts.map(({ id }) => `serviceContracts.${id}` as const),
    ...preferences.filter(entry => entry.needsApproval).map(entry => `preferences.${entry.preferenceId}` as const),
  ]
  return needed.filter(field => !values[field])
}
