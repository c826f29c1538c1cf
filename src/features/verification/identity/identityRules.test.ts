import { getLicenceRules } from '@/core/settings/licenceRules'
import { getIdentityDocument, toDay, shouldShowManualUploadOption } from './identityRules'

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
  ['the end of the day where the phone is', Date.UTC(2030, 4, 1, 15), 'Europe/Brussels', 1],
  ['a midnight farther east', Date.UTC(2030, 3, 30, 15), 'Asia/Tokyo', 1],
  ['a midnight farther west', Date.UTC(2030, 4, 1, 4), 'America/New_York', 1],
  ['an evening farther west', Date.UTC(2030, 4, 2, 3), 'America/New_York', 1],
])('a document that ends on %s does so on the same day', (_, moment, timeZone, day) => {
  expect(toDay(moment / 1000, timeZone)).toEqual(new Date(2030, 4, day))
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
