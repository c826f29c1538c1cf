import type { PaymentCredentialItem } from '@/store/operations/payment-credentials'
import { countFreeSlots, findIdentifierFault, groupCredentials, isSameIdentifier, listWays } from './credentialRules'

const credential = (credentialType: PaymentCredentialItem['credentialType']): PaymentCredentialItem => ({
  id: 1,
  credentialType,
  identifier: '',
  status: 'Verified',
  isMain: false,
})

test('a type is listed with its credentials, or where the player can add one', () => {
  const catalogue = [
    { credentialType: 'PayPal' as const, allowedActions: ['AddPaymentCredential' as const] },
    { credentialType: 'BankAccount' as const, allowedActions: ['AutomaticSystemVerification' as const] },
  ]
  const credentials = [credential('PaysafeCard'), credential('Skrill')]
  const list = (hasBankConsent: boolean) =>
    groupCredentials(credentials, catalogue, hasBankConsent).map(({ type }) => type)
  expect(list(false)).toEqual(['PayPal', 'Skrill'])
  expect(list(true)).toEqual(['BankAccount', 'PayPal', 'Skrill'])
})

test('archiving is no way to verify', () => {
  expect(listWays('UploadDocuments', ['ArchivePaymentCredential', 'UploadDocuments'], true)).toEqual([
    'UploadDocuments',
  ])
})

test.each([
  { allowed: 3, sent: 1, free: 2 },
  { allowed: 2, sent: 3, free: 0 },
  { allowed: 2, sent: undefined, free: 2 },
  { allowed: undefined, sent: 4, free: 1 },
])('$sent of $allowed documents leave room for $free', ({ allowed, sent, free }) => {
  expect(countFreeSlots({ nbOfAllowedDocuments: allowed }, { verificationDocumentCount: sent })).toBe(free)
})

test.each([
  { type: 'Iban', identifier: 'nl91 abna 0417 1643 00', fault: undefined },
  { type: 'Iban', identifier: 'NL00', fault: 'bankAccountNumber.valid' },
  { type: 'WalletEmail', identifier: 'robin', fault: 'email.valid' },
  { type: 'WalletId', identifier: '', fault: 'walletId.required' },
  { type: undefined, identifier: '', fault: undefined },
] as const)('$type "$identifier" is $fault', ({ type, identifier, fault }) => {
  expect(findIdentifierFault(type, identifier)).toBe(fault && `common.validation.${fault}`)
})

test.each([
  { typed: 'be71 0961 2345 6769', written: 'BE71096123456769', isSame: true },
  { typed: '5412123412340042', written: '5412 •••• •••• 0042', isSame: true },
  { typed: '5412123412340043', written: '5412 •••• •••• 0042', isSame: false },
  { typed: 'robin@example.com', written: 'ro***@example.com', isSame: true },
  { typed: 'robin@example.com', written: 'other@example.com', isSame: false },
  { typed: '', written: undefined, isSame: true },
])('"$typed" is $written: $isSame', ({ typed, written, isSame }) => {
  expect(isSameIdentifier(written, typed)).toBe(isSame)
})
