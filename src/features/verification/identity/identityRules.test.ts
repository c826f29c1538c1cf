import { getLicenceRules } from '@/core/settings/licenceRules'
import { getIdentityDocument, shouldShowManualUploadOption } from './identityRules'

test.each([
  ['BGC', 'checkin', true],
  ['DGOJ', 'veridas', true],
  ['KSA', 'checkin', false],
  ['KSA', undefined, true],
  ['KSA', 'a later one' as 'checkin', true],
  ['MGA', 'microblink', false],
  [undefined, 'veridas', false],
] as const)('under %s with the provider %s, photos are taken: %s', (regulator, provider, expected) => {
  expect(shouldShowManualUploadOption(getLicenceRules(regulator), provider)).toBe(expected)
})

test.each([
  ['BGC', { number: '88041700042', expirationDate: 1 }],
  ['DGOJ', { number: 'X1', expirationDate: 2 }],
  ['KSA', { number: 'NX1', expirationDate: 3 }],
  ['MGA', {}],
] as const)('the document under %s', (regulator, document) => {
  const identity = {
    bgcUserIdentity: { passportNumber: '', nationalNumberV2: '88041700042', expirationDate: 1 },
    dgojUserIdentity: { nationalNumber: 'X1', expirationDate: 2 },
    ksaUserIdentity: { identityCardNumber: 'NX1', expirationDate: 3 },
  }
  expect(getIdentityDocument(regulator, identity)).toEqual(document)
})
