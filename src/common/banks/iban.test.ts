import { format, getBankId } from './iban'

test.each([
  ['BE68539007547034', 'BE68 5390 0754 7034'],
  [' be6 8 5390075470 34', 'be68 5390 0754 7034'],
  ['NL91ABNA0417164300', 'NL91 ABNA 0417 1643 00'],
  ['', ''],
])('"%s" reads as "%s"', (iban, text) => expect(format(iban)).toBe(text))

test.each([
  ['NL91 ABNA 0417 1643 00', 'abn-amro'],
  ['BE71096123456769', 'belfius'],
  ['PL61105010250000009030000001', 'ing'],
  ['IT60X0357601600000000123456', 'bbva'],
  ['NL91WXYZ0417164300', undefined],
  ['CH9300762011623852957', undefined],
  ['not an account', undefined],
  [undefined, undefined],
])('%s is an account at %s', (iban, bank) => expect(getBankId(iban)).toBe(bank))
