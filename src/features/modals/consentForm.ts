import type { ConsentPreference, ConsentsAndApprovals } from '@/store/operations/account'
import type { ServiceContractsToSign, ServiceContractToSign } from '@/store/operations/service-contracts'

export type ConsentField = `serviceContracts.${number}` | `preferences.${number}`
export type Consents = { serviceContracts: ServiceContractToSign[]; preferences: ConsentPreference[] }
export type ConsentValues = Partial<Record<ConsentField, boolean>>
/** What goes to the back end: the preferences with the player's answers, and the contracts that are signed. */
export type ConsentAnswers = { preferences: ConsentPreference[]; ids: number[] }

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

export const getAnswers = ({ serviceContracts, preferences }: Consents, values: ConsentValues): ConsentAnswers => ({
  preferences: preferences.map(entry => ({ ...entry, accepted: !!values[`preferences.${entry.preferenceId}`] })),
  ids: serviceContracts.map(({ id }) => id).filter(id => values[`serviceContracts.${id}`]),
})

/** Whether the back end has these answers: it asks for none of them any more. */
export const areStored = (
  answers: ConsentAnswers,
  { preferences = [] }: ConsentsAndApprovals,
  { contracts = [] }: ServiceContractsToSign,
) =>
  answers.ids.every(signed => contracts.every(({ id }) => id !== signed)) &&
  answers.preferences.every(({ preferenceId, accepted }) =>
    preferences.some(
      entry => entry.preferenceId === preferenceId && entry.accepted === accepted && !entry.actionRequired,
    ),
  )
