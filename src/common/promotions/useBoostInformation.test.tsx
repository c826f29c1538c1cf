import { renderHook } from '@testing-library/react-native'
import { getGetConfigurationSettingsQueryKey } from '@/store/api/configuration'
import { createCache, inCache } from '@/store/inCache'
import type { BoostOverviewEntry, BoostUserState } from '@/store/operations/boosts'
import { type BoostInformation, useBoostInformation } from './useBoostInformation'

jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => () => new Promise(() => {}) }))

const client = createCache()

type Case = {
  boost?: Partial<BoostOverviewEntry>
  state?: BoostUserState
  gamesEnabled?: boolean
  shows: Partial<BoostInformation>
}

test.each<Case>([
  {
    shows: {
      payout: '€0.00',
      maxPayout: undefined,
      progress: 0,
      progressPercentage: '0%',
      showMinimumLoyaltyRank: false,
    },
  },
  { boost: { maxPayout: 100 }, state: { payout: 150 }, shows: { progress: 1.5, progressPercentage: '100%' } },
  { boost: { maxPayout: 0 }, state: { payout: 5 }, shows: { progress: 0 } },
  {
    boost: { maxPayout: 100 },
    state: { userMaxPayout: 50, payout: 25 },
    shows: { maxPayout: '€50.00', progress: 0.5 },
  },
  { boost: { factor: 0.125, minimumMultiplier: 2 }, shows: { factor: '12.5%', minimumMultiplier: 'x2.00' } },
  { boost: { factor: 0, minimumWinAmount: 0 }, shows: { factor: undefined, minimumWinAmount: undefined } },
  {
    state: { maxPayoutReachedAction: 'FreeSpins' },
    shows: { rewardActionName: 'FreeSpins' },
  },
  {
    state: { canParticipate: false, cannotParticipateReason: 'None' },
    shows: { showMinimumLoyaltyRank: false },
  },
  { state: { cannotParticipateReason: 'BelowMinimumLoyaltyRank' }, shows: { showMinimumLoyaltyRank: true } },
  { gamesEnabled: true, shows: { isSports: false } },
  { gamesEnabled: false, shows: { isSports: true } },
])('$boost with $state shows $shows', ({ boost, state, gamesEnabled = true, shows }) => {
  client.setQueryData(getGetConfigurationSettingsQueryKey(), {
    regulatorSettings: { regulator: 'KSA' },
    features: { gamesEnabled },
  })
  const entry: BoostOverviewEntry = {
    id: 1,
    name: 'Moon Boost',
    boostType: 'SelfActivated',
    contentFilter: { id: 1 },
    boostUserState: state,
    ...boost,
  }
  expect(renderHook(() => useBoostInformation(entry), { wrapper: inCache(client) }).result.current).toMatchObject(shows)
})
