import { getMicroblinkClassFilter, isIso2CountryCode } from './getMicroblinkClassFilter'

test.each([
  ['BGC', 'BE', ['belgium id', 'belgium residencePermit', 'belgium residentId'], 'BE'],
  ['BGC', 'KH', ['bambodia passport'], 'KH'],
  ['BGC', 'be', ['passport'], undefined],
  ['BGC', 'UG', ['passport'], undefined],
  ['KSA', 'DE', ['netherlands id', 'netherlands dl', 'netherlands passport'], 'NL'],
  ['DGOJ', undefined, ['spain id', 'spain residencePermit', 'spain residentId'], 'ES'],
  [undefined, 'NL', ['id', 'residencePermit', 'residentId'], undefined],
] as const)('under %s, players who live in %s scan %j', (regulator, domicile, expected, countryCode) => {
  const { classFilter, allowedDocumentTypes, ...filter } = getMicroblinkClassFilter(regulator, domicile)
  const documents = classFilter.includeDocuments.map(({ country, documentType }) =>
    [country, documentType].filter(Boolean).join(' '),
  )
  expect(documents).toEqual(expected)
  expect(filter.countryCode).toBe(countryCode)
  expect(allowedDocumentTypes).not.toContain('residentId')
})

test('names that every object has are no countries', () => expect(isIso2CountryCode('toString')).toBe(false))
