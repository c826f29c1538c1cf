import { renderHook } from '@testing-library/react-native'
import type { ERegulator, EVerificationStatus } from '@/base/enums'
import { getGetConfigurationSettingsQueryKey } from '@/store/api/configuration'
import { getGetCurrentIdentityVerificationQueryKey } from '@/store/api/verifications'
import { createCache, inCache } from '@/store/inCache'
import { noteMissingPhoto, useIsIdentitySent } from './missingPhoto'

const DAY_MS = 24 * 3_600_000
const records = { BGC: 'bgcUserIdentity', DGOJ: 'dgojUserIdentity', KSA: 'ksaUserIdentity' } as const

describe.each(['BGC', 'DGOJ', 'KSA'] satisfies ERegulator[])('under %s', regulator => {
  test.each<[status: EVerificationStatus, endsInDays: number, isSent: boolean]>([
    ['Verified', 0, true],
    ['Verified', -2, false],
    ['VerifiedByItsMe', -2, false],
    ['WaitingForApproval', -2, true],
    ['Declined', 2, false],
  ])('%s with a document that ends in %s days needs nothing more: %s', (status, endsInDays, isSent) => {
    const client = createCache({ staleTime: Infinity })
    client.setQueryData(getGetConfigurationSettingsQueryKey(), { regulatorSettings: { regulator } })
    const expirationDate = Math.floor((Date.now() + endsInDays * DAY_MS) / 1000)
    const { result } = renderHook(
      () => useIsIdentitySent({ status, identity: { [records[regulator]]: { expirationDate } } }),
      { wrapper: inCache(client) },
    )
    expect(result.current).toBe(isSent)
  })
})

test.each<{ event: string; seen: [status: EVerificationStatus, documentCount: number, isSent: boolean][] }>([
  { event: 'nothing more', seen: [['Verified', 1, false]] },
  { event: 'photos sent from another device', seen: [['Verified', 3, true]] },
  { event: 'a login with itsme', seen: [['VerifiedByItsMe', 1, true]] },
  // The back end may list no documents that it has accepted.
  {
    event: 'a photo of the front, which is enough',
    seen: [
      ['WaitingForApproval', 2, false],
      ['Verified', 0, true],
    ],
  },
])('after the date of a new document, whose photos have failed, comes $event', ({ seen }) => {
  noteMissingPhoto({ side: 'idBack', documentCount: 2, oldStatus: 'Verified' })
  for (const [status, documentCount, isSent] of seen) {
    const client = createCache({ staleTime: Infinity })
    const documentItems = Array.from({ length: documentCount }, () => ({}))
    client.setQueryData(getGetCurrentIdentityVerificationQueryKey(), {
      userVerificationIdentityDocuments: { documentItems },
    })
    const { result } = renderHook(() => useIsIdentitySent({ status }), { wrapper: inCache(client) })
    expect(result.current).toBe(isSent)
  }
})
