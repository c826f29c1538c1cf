import { buildBetCardsPath, buildBetCardsPathFromConfiguration, mapTenantToCountryCode } from './betCardsPath'

test('names the list as the partner reads it; what editors write adds no parameters', () => {
  const device = { timezoneOffset: -60, integration: 'velmora', deviceType: 2, countryCode: 'NL' }
  expect(buildBetCardsPath({ ...device, culture: 'nl-NL', betCardListId: '4&x=1', sportId: 66 })).toBe(
    'api/BetCards/GetBetCards?culture=nl-NL&timezoneOffset=-60&integration=velmora&deviceType=2&numFormat=nl-NL&countryCode=NL&betCardListId=4%26x%3D1&sportId=66',
  )
})

test.each([
  ['the device', { betCardListId: 42, sportId: 66 }, '&timezoneOffset=-60&'],
  ['the editor', { betCardListId: 42, sportId: 66, timezoneOffset: 0 }, '&timezoneOffset=0&'],
])('the time zone is that of %s', (_, configuration, part) => {
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-60)
  expect(buildBetCardsPathFromConfiguration('nl-NL', configuration)).toContain(part)
})

test('there is no list while the editor has not chosen a sport', () => {
  expect(buildBetCardsPathFromConfiguration('nl-NL', { betCardListId: 42 })).toBe('')
})

test.each([
  ['VelmoraNL', 'NL'],
  ['DravenaES', 'ES'],
  ['VelmoraBE', 'BE'],
] as const)('%s plays in %s', (tenant, country) => {
  expect(mapTenantToCountryCode(tenant)).toBe(country)
})
