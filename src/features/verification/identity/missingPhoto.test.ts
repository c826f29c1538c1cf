import { renderHook } from '@testing-library/react-native'
import { getGetConfigurationSettingsQueryKey } from '@/store/api/configuration'
import type { ERegulator, EVerificationStatus } from '@/store/enums'
import { createCache, inCache } from '@/store/inCache'
import { useIsIdentitySent } from './missingPhoto'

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
