import { findIbanFault } from './bankAccountRules'

test.each([
  { iban: '', fault: 'required' },
  { iban: '   ', fault: 'valid' },
  { iban: 'NL91ABNA0417164301', fault: 'valid' },
  { iban: 'nl91 abna 0417-1643 00', fault: undefined },
  { iban: 'nl20 ingb 0001 2345 67', fault: 'unique' },
])('"$iban" is $fault', ({ iban, fault }) => {
  expect(findIbanFault(iban, ['NL20INGB0001234567'])).toBe(fault && `common.validation.bankAccountNumber.${fault}`)
})
