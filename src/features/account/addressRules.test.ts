import { findAddressFaults, isStored, toAddressValues } from './addressRules'

const home = { countryCode: 'BE', street: 'Meir', houseNumber: '12', postalCode: '2000', city: 'Antwerpen' }
const free = { hasFixedCountry: false, hasTaxRegimes: false }
const spanish = { hasFixedCountry: true, hasTaxRegimes: true }
const getFaults = (change: object, rules = free) =>
  Object.values(findAddressFaults({ ...toAddressValues(home), ...change }, rules))
    .filter(fault => fault !== undefined)
    .map(key => key.replace('common.validation.', ''))

test.each([
  { change: {}, faults: [] },
  {
    change: { city: '', street: '', houseNumber: '' },
    faults: ['city.required', 'street.required', 'houseNumber.required'],
  },
  { change: { countryResidenceCode: '' }, faults: ['countryResidenceCode.required'] },
  { change: { postalCode: '' }, faults: ['postalCode.required'] },
  { change: { postalCode: '200' }, faults: ['postalCode.valid'] },
  { change: { countryResidenceCode: 'NL', postalCode: '3511' }, faults: ['postalCode.valid'] },
  { change: { countryResidenceCode: 'NL', postalCode: '3511av' }, faults: [] },
  { change: { countryResidenceCode: 'IE', postalCode: 'x'.repeat(40) }, faults: [] },
  { change: { countryResidenceCode: 'IE', postalCode: 'x'.repeat(41) }, faults: ['postalCode.maxLength'] },
])('an address with $change: $faults', ({ change, faults }) => {
  expect(getFaults(change)).toEqual(faults)
})

test.each([
  { change: {}, isHeld: true },
  { change: { province: 'Sevilla' }, isHeld: true },
  { change: { box: '3' }, isHeld: false },
  { change: { countryResidenceCode: 'NL' }, isHeld: false },
])('the back end holds an address with $change: $isHeld', ({ change, isHeld }) => {
  expect(isStored({ ...toAddressValues(home), ...change }, { ...home, box: undefined })).toBe(isHeld)
})

test('Spanish players name their province and tax regime, but no country', () => {
  expect(getFaults({ countryResidenceCode: '' }, spanish)).toEqual(['province.required', 'taxRegime.required'])
  expect(getFaults({ province: 'Sevilla', spanishTaxRegime: 'Andalusia' }, spanish)).toEqual([])
})
