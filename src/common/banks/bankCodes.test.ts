import { bankCodesByBankId } from './bankCodes'
import { BANK_LOGOS, getBankLogo } from './bankLogos'

const entries = Object.entries(bankCodesByBankId).flatMap(([bankId, countries]) =>
  Object.entries(countries).flatMap(([country, codes]) => codes.map(code => [country + code, bankId] as const)),
)

test('every code leads to one bank', () => {
  const codes = entries.map(([code]) => code)
  expect(codes.filter((code, index) => codes.indexOf(code) !== index)).toEqual([])
  expect(Object.keys(bankCodesByBankId)).toEqual(Object.keys(BANK_LOGOS))
})

test.each([
  ['BE734', 'kbc'],
  ['BE001', 'bnp-paribas-fortis'],
  ['BE050', 'belfius'],
  ['PL10501025', 'ing'],
  ['ROINGB', 'ing'],
  ['DE87058000', 'sparkasse'],
])('%s belongs to %s', (code, bankId) => {
  expect(Object.fromEntries(entries)[code]).toBe(bankId)
})

test.each([
  ['kbc', 'dark', 'banksKbcDark'],
  ['kbc', 'light', 'banksKbc'],
  ['ing', 'dark', 'banksIng'],
  ['toString', 'dark', undefined],
  ['', 'light', undefined],
])('the logo of "%s" on %s is %s', (bankId, appearance, logo) => {
  expect(getBankLogo(bankId, appearance)).toBe(logo)
})
