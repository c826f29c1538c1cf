import { getRefusalText } from './getRefusalText'
import { setupI18n } from './setupI18n'

beforeAll(setupI18n)

const group = 'profile.verifications.uploadVerificationFileErrorReason'

test('a refusal is told in its own words, else the general ones, never by its bare name', () => {
  const own = getRefusalText('MimeTypeNotAllowed', { group })
  const general = getRefusalText('BrandNewReason', { group, general: 'common.camera.launchCameraErrorMessage' })
  const common = getRefusalText(undefined, { group })
  expect(new Set([own, general, common]).size).toBe(3)
  expect([own, general, common].join()).not.toMatch(/mimeType|BrandNew|undefined|⚠/i)
  expect(getRefusalText({ code: 400 }, { group })).toBe(common)
  expect(getRefusalText('toString', { group })).toBe(common)
})
