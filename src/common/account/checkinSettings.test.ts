import type { TenantName } from '@/brands/config.types'
import { getFlowVariant, getKnownUser } from './checkinSettings'

test.each<[TenantName, string | undefined, string]>([
  ['VelmoraBE', 'BE', 'velmora-be'],
  ['VelmoraBE', 'NL', 'velmora-row'],
  ['VelmoraNL', 'BE', 'velmora-nl'],
  ['DravenaES', 'BE', 'dravena-es'],
  ['Pellizo', 'BE', 'pellizo-be'],
  ['Zorevirerora', undefined, 'zorevirerora-row'],
])('%s for a player in %s checks identities by %s', (tenant, country, variant) => {
  expect(getFlowVariant(tenant, country)).toBe(variant)
})

test('only what is known of the player is handed over', () => {
  const identity = {
    ksaUserIdentity: { birthdate: '1990-05-01', lastName: 'Jansen', identityCardNumber: 'NL1' },
    bgcUserIdentity: { firstName: 'Robin' },
  }
  expect(getKnownUser('id', 'KSA', identity)).toEqual({
    externalId: 'id',
    birthdate: '1990-05-01',
    lastName: 'Jansen',
    personalNumber: 'NL1',
  })
  expect(getKnownUser('id', 'BGC', { bgcUserIdentity: { birthdate: 'unknown' } })).toEqual({ externalId: 'id' })
  expect(getKnownUser('id', 'BGC', { bgcUserIdentity: null! })).toEqual({ externalId: 'id' })
  expect(getKnownUser('id', undefined, identity)).toEqual({ externalId: 'id' })
})
